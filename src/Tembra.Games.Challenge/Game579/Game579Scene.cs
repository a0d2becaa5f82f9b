/*
 * Builds one timeline for each kind of weather, in which the visitor gets the thing it needs.
 * Build first makes what the rounds share, namely the visitor, the umbrella in its stand and the
 * controller, and then adds steps to each round that call the controller's methods. The first
 * rounds open with Shelter, where the umbrella is dragged before the question is asked. A right
 * answer tosses the gift to the visitor, and the skip section then shows it in use while the
 * weather falls.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Skies;

namespace Tembra.Games.Challenge.Game579;

/// <summary>
/// In the city, the child shelters a visitor from space with an umbrella, and finds what else it needs for the weather.
/// </summary>
public sealed class Game579Scene() : ChallengeScene(579, Setting.City, new ReadyForWeather(level: 2))
{
    /// <summary>The first rounds have weather that an umbrella keeps off.</summary>
    private const int ShelteredRounds = 3;
    private const float UmbrellaSize = 2.4f;
    private const int BehindUmbrella = -2;
    /// <summary>
    /// Higher orders are drawn in front. The storm falls at -12 and the room is at -11, so the wall
    /// covers the drops except where its window is cut out.
    /// </summary>
    private const int InFrontOfWeather = -11;

    /// <summary>By round, what the visitor needs, and where it then wears or holds it, from between its feet.</summary>
    private static readonly (Thing Thing, float Size, Vector2 Place)[] Needs =
    [
        (Pictures.Boot, 1.1f, new(1.5f, 0.4f)),
        (Pictures.Gloves, 1.4f, InHand),
        (Pictures.House, 3.8f, new(0, 1.75f)),
        (Pictures.Kite, 1.4f, InHand),
        (Pictures.Sunglasses, 1.6f, new(0, 1.9f)),
    ];

    /// <summary>
    /// Places in Needs are added to this point: the house, at (0, 1.75), comes to (-3.3, -1.85).
    /// </summary>
    private static readonly Vector2 Feet = new(-3.3f, -3.6f);

    /// <summary>How much taller the visitor is in boots.</summary>
    private static readonly Vector2 InBoots = new(0, 0.42f);
    private static readonly Line ShelterIt = new(
        "First, drag the umbrella to our visitor.",
        "Primero, arrastra el paraguas hasta nuestro visitante."
    );

    /// <summary>Its rim hides the handle of the umbrella in it.</summary>
    private static readonly Sprite Stand = Drawn.Sprite(
        "umbrella stand",
        s =>
        {
            s.Shadow(0, 70, 46);
            s.Bold(Forms.Curve("M-38-42Q0-22 38-42L31 60Q0 78-31 60Z"), Paints.Timber, 4);
            s.Line("M-35-14Q0 6 35-14M-32 36Q0 54 32 36", Paints.Timber.Dark(0.3f), 6);
        }
    );

    /// <summary>
    /// Drawn apart from the front of the stand, so that the umbrella can stand between the two.
    /// </summary>
    private static readonly Sprite Mouth = Drawn.Sprite(
        "mouth of the umbrella stand",
        s => s.Bold(Forms.Oval(0, 0, 38, 12), Paints.Timber.Dark(0.5f), 4)
    );

    private static readonly Sprite Puddles = Drawn.Sprite(
        "puddles in the street",
        s =>
        {
            foreach (var (x, y, size) in ((float, float, float)[])[(-150, -34, 0.8f), (40, 14, 1.1f), (330, -44, 0.7f)])
                using (s.At(x, y, size))
                {
                    s.Bold(Forms.Oval(0, 0, 104, 19) + Forms.Oval(62, 12, 52, 13), Paints.Water, 3);
                    s.Line("M-52-4Q-24-12 6-6M26 4Q44 0 62 3", Paints.Water.Light(0.6f), 4);
                }
        }
    );

    /// <summary>The storm stays outside its window.</summary>
    private static readonly Sprite Room = Composed.Drawn(
        "room with a wide window",
        Screen.Width,
        Screen.Height,
        s =>
        {
            var window = Forms.Box(4, -390, 408, 312, 24);
            var wall = new Ink(Palette.Gold).Light(0.55f);
            // The window is subtracted from the wall and stays transparent, so what is drawn
            // behind the room shows through.
            s.Flat(Forms.Box(-640, -400, 1280, 580) - window, wall);
            // The stripes leave out the window, which spans 4 to 412: the last one before it ends
            // at -66, and the next begins at 480.
            foreach (var x in (int[])[-560, -440, -320, -200, -80, 480, 590])
                s.Flat(Forms.Box(x, -400, 14, 580), wall.Light(0.3f));
            s.Flat(Forms.Box(-640, 160, 1280, 240), Paints.Timber.Light(0.25f));
            s.Flat(Forms.Box(-640, 160, 1280, 16), Paints.Bark);
            s.Bold(Forms.Oval(-20, 290, 420, 66), Paints.Rose.Light(0.3f), 4);
            s.Edge(window, Paints.Bark, 16);
            s.Bold(Forms.Box(-16, -84, 448, 22, 6), Paints.Timber, 4);
        }
    );

    public override Sprite Icon => Pictures.Umbrella;
    protected override Line Story =>
        new("Our visitor from space wants to go for a walk!", "¡Nuestro visitante del espacio quiere salir a pasear!");

    /// <summary>
    /// Ties the lesson's rounds to the order of Needs. Challenge 1 accepts a round whose first
    /// right answer is the boot, so Needs[round.Index] in Build describes the same thing as the
    /// round's answer.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right[0].Value.Equals(Needs[challenge - 1].Thing);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var visitor = stage.Prop(Visitor.Whole, Feet).Animated(Motions.Breathe).Touchable();
        // The collider stays, as the visitor is where the umbrella is dropped, but it does not
        // catch the pointer itself.
        visitor.Require<Collider>().TakesPointer = false;
        var holder = new SceneObject("Umbrella holder", stage.Play).Hidden();
        stage.Prop(Mouth, new Vector2(0, -0.84f), parent: holder, order: -1);
        stage.Prop(Stand, new Vector2(0, -1.35f), parent: holder, order: 31);
        var umbrella = stage
            .Prop(Pictures.Umbrella, holder.Position, UmbrellaSize, holder)
            .AsOption(Input(GameCategory.DragDrop));
        var keyboard = new Game_579_KeyboardAccessibilityManager();
        // Made before the rounds, whose steps refer to its methods. The emitters are in round
        // order, which is how the controller finds them by challenge.
        var game = stage.Controller(
            new Game_579_ChallengeController
            {
                fallingParticles = stage.Each(round => Weather(stage, round.Lesson.Shown[0])),
                alienRewardPos = new SceneObject("Heart", visitor) { LocalPosition = new(0, 1.4f) },
                umbrellaOption = umbrella,
                keyboardAccessibilityManager = keyboard,
            }
        );
        stage.Keyboard = keyboard;
        // The controller's PlaySpecialAnimation lets the weather fall if the second flag is set.
        stage.Rules.isSpecialAnimAfterChallenge = stage.Rules.isSpecialAnimSameAsSkip = true;
        // The options are faded in by a signal of their own, at the end of the steps before each
        // question.
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stage.Subjects(
            new()
            {
                IsBare = true,
                Area = Bounds.Around(new Vector2(2.6f, 2.9f), new Vector2(3.8f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(3),
                Layout = Layout.Row(-3.7f, width: 6.9f, x: 2) with { Anchor = 0 },
                Input = () => Input(GameCategory.OptionSelection),
            }
        );

        // The shades of the last round are on its nose.
        stage.Reunites(
            stage.Rounds.SkipLast(1).Select(round => round.Answer),
            level: -3.7f,
            step: 1.65f,
            size: 1.6f,
            middle: 1.9f
        );

        // Collects what the visitor wears, so that the start of a round can switch it all off
        // together.
        var outfit = new SceneObject("Outfit", visitor);
        foreach (var round in stage.Rounds)
        {
            stage.CloudsOver(round, round.Lesson.Shown[0]);
            // The umbrella stand is hidden before the options come.
            round
                .Question.Before.Signal(game.CloseOptions)
                .Hide(holder)
                .BringsOptionsOn(round)
                .Signal(game.FadeInOptions);
            // Null from the fourth round on. The boots are in round 1 and the house in round 3, so
            // the places below that use it without a check do have an umbrella.
            var umbrellaOverhead = round.Number <= ShelteredRounds ? Shelter(stage, round, game, visitor) : null;

            var (thing, size, place) = Needs[round.Index];
            // What the visitor wears hops with it. Its house hides it.
            var parent = thing == Pictures.House ? round.Group : outfit;
            var gift = stage.Toss(round.Correct.Before, round.Right, Feet + place, size, parent);
            if (Visitor.InUse(thing) is var (picture, at, width))
            {
                // The pattern matches if the visitor has a picture of the thing in use. That
                // picture takes over as the gift when the toss is over; otherwise the tossed thing
                // itself remains.
                var used = stage.Prop(picture, Feet + at, width, parent, order: 30).Hidden();
                round.Correct.Before.Wait(Tossing.Time).Hide(gift).Show(used);
                gift = used;
            }
            if (thing == Pictures.Boot)
            {
                stage.Prop(Puddles, new Vector2(0.4f, -3.5f), parent: round.Group, order: -9);
                round.Correct.Before.Wait(Tossing.Time).Hide(gift).Play(visitor, Motions.Hop);
                // Added to both sections, since the boots must be on whether the answer was right
                // or the round was skipped. The target is worked out while building, from -0.4 to
                // 0.02 in height, so a replay does not lift the umbrella further.
                Steps
                    .Together([round.Correct.Before, round.Skip.Before])
                    .Signal(() => visitor.Picture().Sprite = Visitor.InBoots, "put the boots on")
                    .Move(umbrellaOverhead!, umbrellaOverhead!.Position + InBoots, 0.1);
                gift = visitor;
            }
            // Undoes what earlier rounds have left: the boots, the worn things, and the visitor
            // hidden by its house.
            round.Prepare(() =>
            {
                (visitor.Active, visitor.Picture().Sprite) = (true, Visitor.Whole);
                foreach (var worn in outfit.Children)
                    worn.Active = false;
            });
            if (thing == Pictures.House)
            {
                round.Correct.Before.Hide(visitor).Hide(umbrellaOverhead!);
                // Must come before gift is set to the room, because it is the tossed house that
                // has to go. The visitor returns, now seen indoors.
                round.Skip.Before.Hide(gift).Hide(umbrellaOverhead!).Show(visitor);
                gift = stage.Prop(Room, Vector2.Zero, parent: round.Group, order: InFrontOfWeather).Hidden();
            }
            round.Correct.Speech.Clear().Say(Patter.Praise(round.Number));
            // The lambda reads gift when it runs, so it shows the last value given above: the
            // room, the visitor in boots, or the thing in use. The variable belongs to one pass of
            // the loop, so rounds do not mix.
            round
                .Skip.Before.Signal(game.ResetAccessibilityVariables)
                .Signal(() => gift.ComeSoftly(0.3), "wear it")
                .Play(visitor, Motions.Hop)
                .Sound(Sounds.Giggle);
            round.Skip.Speech.Clear().Say(round.Lesson.Explanation);
            round.Skip.After.Wait(1).Signal(game.StopFallingParticles);
        }
    }

    /// <summary>
    /// A property, since static fields are filled in the order they are written: as a field down
    /// here, it would still be zero when Needs reads it.
    /// </summary>
    private static Vector2 InHand => new(1.7f, 2.2f);

    private static Game_579_InteractionManager Input(GameCategory type) => new() { optionType = type };

    /// <summary>Opens a round with the umbrella, whose drop leads on to the question.</summary>
    /// <returns>The umbrella over the visitor.</returns>
    private static SceneObject Shelter(
        Stage stage,
        StagedRound round,
        Game_579_ChallengeController game,
        SceneObject visitor
    )
    {
        var option = round.Offer(game.umbrellaOption, Choices.Of(Pictures.Umbrella), isRight: true);
        // At order -1 it is just in front of the weather, which falls at -2.
        var overhead = stage
            .Prop(Pictures.Umbrella, Feet + new Vector2(0.85f, 3.2f), size: 3.2f, round.Group, BehindUmbrella + 1)
            .Hidden();
        overhead.Rotation = 25;
        var step = round.OpensWith(ShelterIt);
        option.DropsOn([visitor], visitor, overhead, step);
        // The drop jumps to this time, which is how the question begins.
        option.Data.interactionTimeOnTimeline = round.Question.Start;
        step.Before.Show(option.Object.Parent!).Wait(0.1).Signal(game.FadeInUmbrellaOption);

        // Waits for the question, when the umbrella is up. Both the falling weather and the
        // emitters in the round's group get the test. Its rim slants: one unit right of the feet,
        // drops count as sheltered below a height of 3.35.
        round.Question.Before.Signal(
            () =>
            {
                game.fallingParticles[round.Index].IsSheltered = IsUnderUmbrella;
                round.Group.GetAllInChildren<ParticleEmitter>().ForEach(rain => rain.IsSheltered = IsUnderUmbrella);
            },
            "keep the visitor dry"
        );

        var reminder = round.Section("umbrella prompt", _ => game.PromptFinished);
        reminder.Speech.Say(ShelterIt);
        // While the umbrella has not been dropped, an idle child hears about it again instead of
        // the question's prompt.
        round.Prompt.Before.GoTo(reminder, when: () => !option.Record.tappedOnce);
        // The drag is the first turn of the round, ahead of the answer.
        round.Turns.Insert(0, new Turn(Move.Drag(option.Object, visitor)));
        return overhead;
    }

    /// <summary>Below its slanting rim.</summary>
    private static bool IsUnderUmbrella(Vector2 drop) =>
        drop - Feet is { X: > -0.55f and < 2.1f } place && place.Y < 3 + 0.35f * place.X;

    private static ParticleEmitter Weather(Stage stage, Sprite sky)
    {
        var falling = Drops.Falling(stage.Play, new Vector2(0, 5), width: 14, height: 9);
        falling.Order = sky == Pictures.Storm.Sprite ? InFrontOfWeather - 1 : BehindUmbrella;
        // Rain and storm keep the emitter's own drops. The other skies replace them below, and one
        // that is neither sun nor snow gets leaves.
        if (sky == Pictures.Rain.Sprite || sky == Pictures.Storm.Sprite)
            return falling;
        var speck =
            sky == Pictures.Sun.Sprite ? Specks.Dot
            : sky == Pictures.Snow.Sprite ? Pictures.Snowflake.Sprite
            : Pictures.MapleLeaf.Sprite;
        (falling.Sprites, falling.Colors) = ([speck], [speck == Specks.Dot ? Palette.Yellow : Palette.White]);
        // Sunlight falls as specks of dust: anything larger would look like a reward.
        falling.Size = speck == Specks.Dot ? (0.1f, 0.25f) : (0.4f, 0.7f);
        (falling.Rate, falling.Spin, falling.Spread) = (25, (-120, 120), 30);
        return falling;
    }
}
