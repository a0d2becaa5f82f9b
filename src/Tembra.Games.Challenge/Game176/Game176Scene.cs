/*
 * Stages a game of filling three tubes with balls and then picking one by what it holds. Heap
 * builds the basket and the grip the child drags from, and SetUp builds a round's tubes with
 * hidden balls as places, which the controller reveals one by one. The first round has two
 * dragging segments, three balls and then the rest, while later rounds go from dragging straight
 * to the question. Build makes the sections and tubes before the controller, which takes their
 * start times and places by round.
 */
namespace Tembra.Games.Challenge.Game176;

/// <summary>
/// On the coast, the child fills three tubes with balls and compares them. A seal balances one more each time.
/// </summary>
public sealed class Game176Scene() : ChallengeScene(176, Setting.Coast, new HoldsTheMost(level: 1))
{
    private const int Tubes = 3;
    private const int FirstBalls = 3;
    private const float TableTop = -2.5f;
    /// <summary>
    /// The ball's size in pixels turned into stage units, in which positions and colliders are
    /// given.
    /// </summary>
    private const float Ball = HoldsTheMost.Ball / Screen.PixelsPerUnit;

    /// <summary>What is let go this close above a tube falls into it.</summary>
    private const float Fall = 0.6f;

    private static readonly Vector2 Pile = new(-3.9f, -2.6f);
    private static readonly Vector2 Seal = new(4.4f, -3.6f);
    private static readonly Line DropSome = new(
        "Drag three balls into any tubes you like.",
        "Arrastra tres pelotas a los tubos que quieras."
    );
    private static readonly Line FillThem = new("Fill all the tubes with balls.", "Llena todos los tubos con pelotas.");
    public override Sprite Icon => Pictures.Seal;
    protected override Line Story =>
        new("This seal loves to play with balls!", "¡A esta foca le encanta jugar con pelotas!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        // The avatar stays seated, and so never turns aside.
        stage.Rules.avatarSide = null;
        stage.Prop(stage.Furniture.Table(440, 100).WithPivot(0.5f, 0.93f), new Vector2(0.4f, TableTop), order: -8);
        Sprite[] balls = [.. Hue.Bright.Select(hue => Groups.Dot(hue).Fitted(Ball, Ball))];
        var grip = Heap(stage, balls);
        // The one ball that is ever dragged. It is hidden between drags, and its high order keeps
        // it in front of tubes and basket.
        var ball = stage.Prop(balls[0], Pile, order: 40).Hidden();
        // Lets the controller test which tube the ball touches. It takes no pointer, so it does
        // not come between the finger and the pile.
        ball.Add(new CircleCollider { Radius = Ball / 2, TakesPointer = false });
        ball.Add(new TransformAnimation());

        var containers = stage.Each(round => SetUp(stage, round, balls[0]));
        var asking = stage.Each(round => round.Section("question after the filling", game => game.QuestionFinished));
        var fillUp = stage.Rounds[0].Section("fill them all");
        // In the first round the third ball leads to fillUp, whose signal then sets the next
        // target and total. In later rounds the total is the number of places, so the question
        // comes when all tubes are full.
        var game = stage.Controller(
            new Game_176_ChallengeController
            {
                colouredBallsList = balls,
                ballObjToDrag = ball,
                ballPileGlow = stage.Prop(Lights.Halo(150), Pile, order: -4).Hidden(),
                ballPickUpAudioClip = Sounds.PickUp,
                dropClip = Sounds.Drop,
                sovi = stage.Cast.Host.Owner,
                avatar = stage.Cast.AvatarFront,
                secondTapSegmentTimeOpp = asking[0].Start,
                dragSegmentPromptTime = stage.Each(round => round.Question.Start),
                tapSegmentStartTime = [fillUp.Start, .. asking.Skip(1).Select(section => section.Start)],
                totalNoOfBallsToDragInEachOpp =
                [
                    FirstBalls,
                    .. containers.Skip(1).Select(data => data.container.Sum(tube => tube.Children.Count)),
                ],
                containerData = containers,
            }
        );
        // The signal must come at the very start of the section. The controller replays this
        // prompt from 0.5 seconds in, which is after the signal and before the line at 0.6, so the
        // line is heard again but the switch is not repeated.
        fillUp.Speech.Signal(game.UpdateTapSegmentStartTimeOppOne).Wait(0.6).Say(FillThem);
        fillUp.End = game.IntroQuestionFinished;

        stage.Ending.Before.Signal(game.FadeInAllOptionSprites, "bring back the tubes");

        foreach (var round in stage.Rounds)
        {
            // One drag for each ball a tube holds, so a tube of value 4 adds four moves.
            Move[] drags =
            [
                .. round.Options.SelectMany(option =>
                    Enumerable.Repeat(Move.Drag(grip, option.Object), (int)option.Choice.Value)
                ),
            ];
            // The round's own question is replaced by the call to fill the tubes, and is spoken in
            // the asking section instead.
            round.Question.Speech.Clear().Say(round.Number == 1 ? DropSome : FillThem);
            round.Question.End = game.IntroQuestionFinished;
            asking[round.Index].Speech.Say(round.Number == 1 ? Patter.TapIt : Line.Empty).Say(round.Lesson.Question);
            // Brings the dimmed tubes back and holds for a second, so that all three can be
            // compared before the round fades.
            round.Correct.After.Signal(game.FadeInWrongOptions).Wait(1);
            // The last round is left standing, in keeping with Kept.LastRound above.
            if (round != stage.Rounds[^1])
                round.Correct.After.Fade(round.Group, 0);
            stage.ComesFirst(round, drags, () => game.introCanInteract);
            if (round.Number == 1)
                round.Question.After.Demonstrate(drags[0]);
        }
        stage.Standing(Pictures.Seal, Seal, size: 1.9f);
        // Each ball sits 0.5 above the one before: the first at y -1.75, the second at -1.25.
        stage.Gathers(
            round =>
                stage.Prop(balls[round.Index], Seal + new Vector2(-0.45f, 1.85f + 0.5f * round.Index), size: 0.52f),
            Sounds.Boing
        );
    }

    /// <summary>Heaps balls in a basket, and returns what the child takes hold of.</summary>
    private static SceneObject Heap(Stage stage, Sprite[] balls)
    {
        var basket = stage.Prop(stage.Furniture.DeepBasket, Pile, size: 2.7f, order: -3);
        // Odd places sit 0.42 higher and one layer further back, which makes two overlapping rows.
        foreach (var (place, ball) in balls.Index())
            stage.Prop(
                ball,
                Pile + new Vector2(0.26f * (place - 3), 0.1f + place % 2 * 0.42f),
                parent: basket,
                order: -1 - place % 2
            );
        stage.Prop(stage.Furniture.DeepBasketFront, Pile, size: 2.7f, basket);
        // A child of the basket, at its origin, so setting LocalPosition to zero after a drag
        // returns it to the pile.
        var grip = new SceneObject("Ball pile", basket);
        grip.Add(new BoxCollider { Size = new(2.4f) });
        grip.Add(new Game_176_BallInteraction());
        return grip;
    }

    private static BallContainerData SetUp(Stage stage, StagedRound round, Sprite ball)
    {
        // Filled in the same order as the options are offered, because the controller uses an
        // option's index to find its container.
        List<SceneObject> containers = [];
        foreach (
            var (choice, foot) in round.Mixed(Tubes).Zip(Layout.Row(TableTop, width: 5.3f, x: 0.4f).Places(Tubes, 0))
        )
        {
            // The centre is raised by half the picture's height to stand the tube on the table.
            // The reach grows by Fall: a tube 3 units high gets a factor of 1.2, or 0.6 more at
            // the top.
            var tube = stage
                .Prop(choice.Picture, foot + Vector2.UnitY * choice.Picture.Size.Y / 2, parent: round.Group)
                .AsOption()
                .ReachingUp(1 + Fall / choice.Picture.Size.Y)
                .Unseen();
            // Holds nothing but the places, so that counting its active children gives the number
            // of balls in the tube.
            containers.Add(new SceneObject("Places", tube));
            containers[^1].Add(new FadesWith { Leader = tube.Picture() });
            // Places are made from the bottom up, each one ball higher, and the controller fills
            // them in this order. Any other order would leave balls floating.
            for (var place = 0; place < (int)choice.Value; place++)
                stage
                    .Prop(
                        ball,
                        foot + Vector2.UnitY * (HoldsTheMost.Rim / Screen.PixelsPerUnit + (place + 0.5f) * Ball),
                        parent: containers[^1],
                        order: 1
                    )
                    .Hidden();
            round.Offer(tube, choice, round.Lesson.Right.Contains(choice));
        }
        round.Turns.Add(
            new Turn(Move.Tap(round.Right.Object), Move.Tap(round.Options.First(option => !option.IsRight).Object))
        );
        return new([.. containers]);
    }
}
