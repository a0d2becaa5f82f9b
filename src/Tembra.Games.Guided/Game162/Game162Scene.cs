/*
 * Runs in two parts: rounds in which named toys end up in a toy box, then an end game in which
 * three more toys are dragged onto their shadows. Build gives each round a hidden copy of its toy
 * inside the box, which takes the place of the option once the round is solved. WriteEndGame puts
 * the second part under one hidden room and hands the start times of its script sections to a
 * manager; the question, prompt, wrong and praise sections call the manager back when they end.
 */
namespace Tembra.Games.Guided.Game162;

/// <summary>
/// In the playroom, the child tidies the toys that are named into a wagon, and the last three onto their shadows.
/// </summary>
public sealed class Game162Scene() : GuidedScene(162, Setting.Playroom, new PictureWords(level: 2, Toys))
{
    private const float ToySize = 2;
    private const float NamedSize = 1.5f;
    private const float TidiedSize = 1.2f;
    private const float LeftOverSize = 1.6f;
    private const float ShelfTop = 0.8f;

    /// <summary>From the middle of the box, the foot of a toy that sits in it while it is named.</summary>
    private const float Heap = -0.2f;

    /// <summary>Where the toys lie that are left over.</summary>
    private static readonly float[] BesideBox = [-4.3f, -2.7f, 3.2f];

    private static readonly Thing[] Toys =
    [
        Pictures.Kite,
        Pictures.Drum,
        Pictures.Robot.With(Actor.Robot.Portrait.Fitted(1.6f, 1.6f)),
        Pictures.Ball,
        Pictures.Doll,
        Pictures.Block,
        Pictures.Skateboard,
    ];
    /// <summary>
    /// EndObject looks up BesideBox by the same index, so each toy here needs a place there.
    /// </summary>
    private static readonly Thing[] LeftOver =
    [
        Pictures.TeddyBear,
        Upright(Pictures.Rocket, width: 112, height: 166),
        Upright(Pictures.Guitar, width: 76, height: 172),
    ];
    private static readonly Line MatchShadows = new(
        "Drag each toy onto its shadow.",
        "Arrastra cada juguete hasta su sombra."
    );

    protected override Line Story => new("It is time to tidy up the toys!", "¡Es hora de guardar los juguetes!");

    protected override void Build(Stage stage)
    {
        // The first clip is meant for a wrong option in the rounds, the second for a wrong shadow
        // in the end game.
        var game = stage.Controller(
            new Game_162_ChallengeController { incorrectAudioClip = [Sounds.SlideDown, Sounds.Boing] }
        );
        var basket = stage.DropZone(new Vector2(0, -2.2f), stage.Furniture.DeepBasket, size: 4);
        // The front has order 3 and the tidied toys order 2, so the toys look out from behind the
        // rim.
        stage.Prop(stage.Furniture.DeepBasketFront, basket.Position, size: 4, basket, order: 3);
        stage.Shelf(760, new Vector2(0, ShelfTop), order: -8);
        var style = new OptionStyle
        {
            IsBare = true,
            Size = new(ToySize),
            Layout = Layout.Ground(y: ShelfTop, width: 9),
            Children = [],
            Input = () => new Game_162_interactionManager(),
            FreshEachRound = true,
        };
        // Round one has no drop target: its right toy, fixed at index 0, is moved into the box by
        // the script.
        stage.Options(style with { In = round => round.Number == 1, RightAt = _ => 0 });
        stage.Options(style with { In = round => round.Number > 1, DropOn = [basket], LeavesPicture = false });
        stage
            .Rounds[1]
            .Question.Speech.Say(new("Drag it into the toy box.", "Arrastra tu respuesta a la caja de juguetes."));
        foreach (var round in stage.Rounds)
        {
            // The toys lie in a zigzag: index 0 is 1.1 left of the middle and 0.25 up, index 1 is
            // 0.55 left and 0.65 up.
            var place = basket.Position + new Vector2(0.55f * (round.Index - 2), 0.25f + round.Index % 2 * 0.4f);
            var tidied = stage.Prop(round.Right.Choice.Picture, place, TidiedSize, basket, order: 2).Hidden();
            if (round.Number == 1)
                round
                    .Solved.After.Move(round.Right.Object, place, 0.6, hop: 1)
                    .Wait(0.6)
                    .Hide(round.Right.Object)
                    .Show(tidied);
            else
            {
                // It stands out until it has been named.
                var grown = NamedSize / TidiedSize;
                // The lowest painted point, at the enlarged scale of 1.25, is brought to Heap
                // whatever the toy's shape: with a foot of -0.7 the toy sits 0.5 above the middle
                // of the box, and its foot at -0.2.
                var foot = tidied.Picture().Sprite!.PaintedBounds.Min.Y * grown;
                (tidied.Position, tidied.Scale) = (basket.Position + new Vector2(0, Heap - foot), new(grown));
                round.Solved.After.Move(tidied, place, 0.4).Scale(tidied, 1, 0.4).Wait(0.4);
                (round.Right.Record.targetObjData[0].spriteObject, round.Right.Data.shouldStayVisible) = (
                    tidied,
                    false
                );
            }
            foreach (var option in round.Options.Where(option => !option.IsRight))
                option.Feedback.Before.Signal(() => game.PlayIncorrectClip(0)).Wait(0.1);
        }
        WriteEndGame(stage, game, basket);
    }

    private static void WriteEndGame(Stage stage, Game_162_ChallengeController game, SceneObject basket)
    {
        var room = new SceneObject("End game", stage.Play).Hidden();
        var (question, prompt, wrong) = (
            stage.Script.Section("end game"),
            stage.Script.Section("end game prompt"),
            stage.Script.Section("wrong shadow")
        );
        Section[] praises = [.. LeftOver.Select(_ => stage.Script.Section("right shadow"))];
        // Toys and praise times are matched by index, so praises must keep the order of LeftOver.
        var manager = stage.Rig.Root.Add(
            new Game162_EndGameManager
            {
                endData = [.. LeftOver.Select((toy, place) => EndObject(stage, room, toy, place))],
                promptTime = prompt.Start,
                incorrectAnswerTime = wrong.Start,
                gameFinishTime = stage.Ending.Start,
                correctAnswerClipTime = [.. praises.Select(praise => praise.Start)],
                objectPlacementClip = Sounds.Snap,
            }
        );
        stage.Encore = question;
        // The last round goes before the room appears, and the manager starts with its objects
        // already shown.
        question
            .Before.Hide(stage.Rounds[^1].Group)
            .Show(room)
            .Signal(manager.InitEndGame)
            .Signal(game.ResetHostTouchCount);
        question.Speech.Say(
            new Line("There is still something on the floor!", "¡Todavía hay algo en el piso!") + MatchShadows
        );
        prompt.Speech.Say(MatchShadows);
        wrong.Speech.Signal(() => game.PlayIncorrectClip(1)).Wait(0.1).Say(Patter.TryAgain);
        question.End = prompt.End = wrong.End = manager.QuestionAsked;
        foreach (var (place, entry) in manager.endData.Index())
        {
            stage.Ending.Before.Hide(entry.targetObject[1]);
            praises[place].Speech.Say(Patter.Praise(place));
            praises[place].End = manager.CorrectAnswerFinished;
            // Only the first toy gets a demonstrated mistake, onto the shadow of the second, so
            // there must be at least two toys.
            var mistake = place == 0 ? Move.Drag(entry.endObject, manager.endData[1].targetObject[0]) : null;
            stage.Key.Ending.Add(
                new Turn(Move.Drag(entry.endObject, entry.targetObject[0]), mistake)
                {
                    When = () => manager.IsWaiting,
                    WrongIsRecorded = false,
                }
            );
        }
    }

    private static Thing Upright(Thing toy, float width, float height) =>
        toy.With(toy.Sprite.Turned(-45, width, height));

    private static EndObjectData EndObject(Stage stage, SceneObject room, Thing toy, int place)
    {
        // Taking off the lowest painted point sets a toy of any shape on the shelf.
        var foot = toy.Sprite.Fitted(LeftOverSize, LeftOverSize).PaintedBounds.Min.Y;
        // The shadows are shifted by one against the toys: place 0 goes to x 0, place 1 to 3 and
        // place 2 to -3, so none hangs right above its own toy.
        var home = new Vector2(3 * ((place + 1) % LeftOver.Length - 1), ShelfTop - foot);
        // The first target is the shadow that the toy belongs on, the second a small picture that
        // the ending hides.
        return new(
            stage
                .Prop(toy, new Vector2(BesideBox[place], -2.6f), LeftOverSize, room)
                .AsOption(new Game162_EndGameInteraction()),
            [
                stage.DropZone(home, toy.Sprite.Silhouette(), LeftOverSize, room).Hidden(),
                stage.DropZone(home with { Y = ShelfTop - 0.3f }, Cards.Picture(toy), size: 0.6f, room),
            ],
            stage.Prop(toy, home, LeftOverSize, room).Hidden()
        );
    }
}
