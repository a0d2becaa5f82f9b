/*
 * Sets up a game of two parts per round: choosing an animal's home, then dragging three coloured
 * stamps onto letters of the same colour. Build creates one desk with its letters, outlines and
 * stamps, and reuses it in each round with pictures made for that round's answer. The controller
 * gets the start times of a reminder and of a posting section, whose contents are scripted
 * afterwards. Inks sets the index that links a stamp to its outline.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Placings;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game654;

/// <summary>
/// In the city, the child finds each animal's home, and then stamps three letters with it, colour by colour.
/// </summary>
public sealed class Game654Scene() : ChallengeScene(654, Setting.City, new AnimalHomes(level: 3))
{
    private const float StampSize = 1.35f;
    private const float LetterLevel = 1.5f;
    private const float TableTop = -2.7f;
    private const float Step = 3.5f;

    /// <summary>
    /// The place of a colour here is also its place among the outlines, the stamps and the data of
    /// each round, so these are built from this array alone.
    /// </summary>
    private static readonly Hue[] Inks = [Hue.Red, Hue.Blue, Hue.Yellow];

    /// <summary>An envelope with the portrait of whom it is for.</summary>
    private static readonly Holder Addressed = new(
        "addressed letter",
        416,
        288,
        Composed.Around(-62, 0, 220, 220),
        s =>
        {
            s.Bold(Box(-204, -140, 408, 280, 16), Paints.Cherry, 6);
            s.Flat(Box(-188, -124, 376, 248, 8), Paints.Linen);
            s.Bold(Box(96, -108, 74, 82, 5), Ink.White, 3);
            s.Flat(Star(133, -66, 27).Rounded(3), Paints.Tangerine);
            s.Line("M84 22H168M84 56H168M84 90H138", Paints.Cobalt.Light(0.4f), 9);
        }
    )
    {
        IsFlat = true,
    };

    private static readonly Line StampThem = new(
        "Drag each stamp to the letter that is the same color.",
        "Arrastra cada estampilla a la carta del mismo color."
    );

    public override Sprite Icon => Pictures.Mailbox;

    protected override Line Story =>
        new("Let's send letters to the animals!", "¡Vamos a mandarles cartas a los animales!");

    protected override void Build(Stage stage)
    {
        stage.Key.ReplacesWhatIsAsked = true;
        stage.Subjects(new() { On = Addressed, Area = Bounds.Around(new Vector2(0, 2.3f), new Vector2(5.2f, 3.6f)) });
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(2.9f, 3.5f),
                Layout = Layout.Ground(-3.8f),
                Children = [OptionPart.Holder, OptionPart.Picture],
                Input = () => new Game_654_Override_InteractionManager(),
            }
        );
        // The holder and the picture of an option are separate children, so all of them are named
        // here as the sprites to fade.
        foreach (var option in stage.Rounds.SelectMany(round => round.Options))
            option.Data.overrideFadingSprites = [.. option.Object.Children];
        // Everybody is at home.
        stage.Reunites(round => round.Answer, level: -2.5f, size: 2.6f);
        stage.Reunites(round => round.Lesson.Shown[0], level: -3.5f, size: 1.5f);

        // Holds the table, the letters and the stamps, so hiding it clears the whole activity. The
        // letters have a group of their own because they leave while the stamps and the table
        // stay.
        var desk = new SceneObject("Post desk", stage.Play);
        var (letters, dotted) = (new SceneObject("Letters", desk), stage.Furniture.Slot().Fitted(StampSize, StampSize));
        stage.Prop(
            stage.Furniture.Table(720, 90).WithPivot(0.5f, 0.93f),
            new Vector2(0, TableTop),
            parent: desk,
            order: -8
        );
        // The shelf belongs to the letters and slides away with them.
        stage.Shelf(900, new Vector2(0, LetterLevel - 0.95f), letters, order: -9);
        SceneObject[] outlines =
        [
            .. Inks.Select((ink, place) => Outline(stage, ink, Step * (place - 1), dotted, letters)),
        ];
        // The stamps are shifted by one place against the letters, so that none lies below its
        // own. Red, blue and yellow letters stand at -3.5, 0 and 3.5, but their stamps at 0, 2.8
        // and -2.8.
        SceneObject[] stamps =
        [
            .. Inks.Select(
                (ink, place) => Stamp(stage, ink, 0.8f * Step * ((place + 1) % Inks.Length - 1), outlines, desk)
            ),
        ];

        // Both sets of sections have to exist before the controller is made, since it is given
        // their start times. What happens in them is added in the loop below.
        var (posted, reminders) = (
            stage.PlacesAfterEachRound(desk),
            stage.Each(round => round.Section("stamp reminder", game => game.PauseTimeline))
        );
        // The stamps and outlines are the same objects in each round; the print and the handle are
        // made anew with the picture of the round's right answer. The print is fitted to the same
        // size as the dotted outline, so one can take the place of the other.
        var game = stage.Controller(
            new Game_654_Override_ChallenegeController
            {
                game_654_ChallenegeObjects = stage.Each(round => new Game_654_ChallenegeObjects(
                    [
                        .. Inks.Select(
                            (ink, place) =>
                                new Game_654_ObjectDataContainer(
                                    stamps[place],
                                    outlines[place],
                                    Print(ink).With(round.Right.Choice.Picture).Fitted(StampSize, StampSize),
                                    Handle(ink).With(round.Right.Choice.Picture)
                                )
                        ),
                    ],
                    Inks.Length
                )),
                jumpToTime = Array.ConvertAll(posted, section => section.Start),
                JumptToPromptTime = Array.ConvertAll(reminders, section => section.Start),
                dottedLineSprite = dotted,
                triumphantsound = Sounds.Fanfare,
                hostAnimator = stage.Cast.Host.Animator,
            }
        );
        stage.RevealOptions = game.TurnOnOptions;

        foreach (var round in stage.Rounds)
        {
            // The previous round has moved the letters out to (14, 2), so they are brought back
            // before anything is shown. Touching is allowed half a second after that.
            round
                .Special.Before.Signal(() => letters.LocalPosition = Vector2.Zero, "fresh letters")
                .Signal(game.ActivateAllEndChallengeObjects)
                .Wait(0.5)
                .Signal(game.CanTouchOptionsEnable);
            round.Special.Speech.Say(
                round.Number == 1 ? StampThem : new("Stamp the letters!", "¡Ponles estampillas a las cartas!")
            );
            round.Special.After.Signal(game.StartTimer).Signal(game.ExtraActivityStarted);
            // The timer is started again once the reminder has been spoken, just as after the
            // first request.
            reminders[round.Index].Speech.Say(StampThem).Signal(game.StartTimer);
            // Touching ends first, so no stamp can be moved while the letters leave. The wait of
            // 0.8 matches the move, and hiding the desk any sooner would cut the flight short.
            posted[round.Index]
                .Before.Signal(game.CanTouchOptionsDisable)
                .Wait(1.4)
                .Sound(Sounds.Whoosh)
                .Move(letters, new Vector2(14, 2), seconds: 0.8)
                .Wait(0.8)
                .Signal(game.DeactivateAllEndChallengeObjects)
                .Hide(desk);
            // The wrong move takes the next letter, and the remainder wraps it round: the yellow
            // stamp, at place 2, is wrongly dragged to the red letter at place 0.
            round.Turns.AddRange(
                stamps.Select(
                    (stamp, place) =>
                        new Turn(
                            Move.Drag(stamp, outlines[place]),
                            Move.Drag(stamp, outlines[(place + 1) % Inks.Length])
                        )
                        {
                            // Stamps are hidden outside this activity, so a move waits until
                            // touching is allowed and its stamp is there.
                            When = () => game.canTouchAOptions && stamp.IsActive,
                            WrongIsRecorded = false,
                        }
                )
            );
        }
    }

    private static SceneObject Outline(Stage stage, Hue ink, float x, Sprite dotted, SceneObject letters)
    {
        var letter = stage.Prop(Envelope(ink), new Vector2(x, LetterLevel), parent: letters, order: -7);
        var outline = stage
            .Prop(dotted, letter.Position + new Vector2(0.65f, 0.2f), parent: letter, order: -5)
            .Unseen();
        // The outline sits off centre on the letter by (0.65, 0.2), and the collider's offset
        // takes that back, so the whole letter accepts the stamp. At 3.1 wide and 3.5 apart,
        // neighbouring areas leave a gap of 0.4.
        outline.Add(
            new BoxCollider
            {
                Size = new(3.1f, 2.2f),
                Offset = new(-0.65f, -0.2f),
                TakesPointer = false,
            }
        );
        return outline.Hidden();
    }

    private static SceneObject Stamp(Stage stage, Hue ink, float x, SceneObject[] outlines, SceneObject desk)
    {
        // A fixed parent at level -1.55 marks where the stamp belongs, while the stamp itself is
        // dragged.
        var place = new SceneObject($"Place of the {ink} stamp", desk) { Position = new(x, TableTop + 1.15f) };
        return stage
            .Prop(Handle(ink), place.Position, parent: place)
            .AsOption(
                new Game_654_Override_InteractionManager { optionType = GameCategory.DragDrop, outlines = outlines }
            )
            .Hidden();
    }

    private static Sprite Envelope(Hue ink) =>
        Drawn.Sprite(
            $"{ink} letter",
            s =>
            {
                s.Bold(Box(-128, -90, 256, 180, 12), new Ink(ink.Color), 4);
                s.Flat(Box(-114, -77, 228, 152, 6), new Ink(ink.Color).Light(0.8f));
                // The lines of writing keep to the left, which leaves the right side free for the
                // stamp.
                s.Line("M-96 6H-26M-96 30H-16M-96 54H-40", new Ink(ink.Color).Dark(0.2f), 7);
            }
        );

    private static Holder Print(Hue ink) =>
        new(
            $"{ink} print",
            120,
            120,
            Composed.Around(0, 0, 76, 76),
            s =>
            {
                s.Flat(Box(-58, -58, 116, 116, 16), new Ink(ink.Color));
                s.Flat(Box(-48, -48, 96, 96, 10), Ink.White);
            }
        );

    /// <summary>
    /// The picture area is centred at 36, the middle of the white field from 0 to 72. Being 64
    /// high, it leaves a margin of 4 above and below, so the two have to be changed together.
    /// </summary>
    private static Holder Handle(Hue ink) =>
        new(
            $"{ink} rubber stamp",
            140,
            190,
            Composed.Around(0, 36, 64, 64),
            s =>
            {
                s.Bold(Box(-14, -50, 28, 50) + Disc(0, -60, 30), Paints.Timber, 5);
                s.Flat(Box(-58, 76, 116, 16, 4), Ink.Dusk);
                // Drawn after the grip and the dark base, to cover the lower end of the one and
                // the upper edge of the other.
                s.Bold(Box(-66, -10, 132, 92, 12), new Ink(ink.Color), 4);
                s.Flat(Box(-40, 0, 80, 72, 10), Ink.White);
            }
        );
}
