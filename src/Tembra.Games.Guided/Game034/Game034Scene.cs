/*
 * Builds the machine's sockets and, for each round, loose balls and stars with the timeline
 * sections that guide the filling. The section starts become the controller's timing arrays, so
 * the parts are made before the controller, and the speech and section ends that need the
 * controller are added after it. The first round is demonstrated, while the others are instructed,
 * either for both kinds at once or for the balls and then the stars. Once the sockets are filled,
 * the loose things fade out and the child is asked for the total.
 */
using Tembra.Games.Sets.SocketMachine;
using static Tembra.Games.Lessons.Wording;
using static Tembra.Games.Sets.SocketMachine.SocketBoard;

namespace Tembra.Games.Guided.Game034;

/// <summary>
/// In the workshop, the child puts balls and stars into a machine and tells how many went in altogether.
/// </summary>
public sealed class Game034Scene() : GuidedScene(34, Setting.LunarWorkshop, new Adding(level: 2, Pictures.Ball))
{
    public override Sprite Icon => Groups.Line(Pictures.Ball, Pictures.Star);

    protected override Line Story =>
        new("My machine needs balls and stars to go!", "¡Mi máquina funciona con pelotas y estrellas!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.EndsWith(Kept.Question);
        stage.Rounds[0].Group.Active = true;
        var board = new SocketBoard(stage);
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Layout = Layout.Ground(y: -3.7f),
                Size = new(2.3f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.6f);

        // One entry per round in round order; the controller's arrays and the hands' targets rely
        // on that, and the stars of the second and third round are read at 1 and 2.
        var parts = stage.Each(round => new Parts(stage, round, board));
        var game = stage.Controller(
            new GP_Game_034_OverrideController
            {
                ballsInSocket = board.Sockets(forBalls: true),
                starsInSocket = board.Sockets(forBalls: false),
                starsofSecond = parts[1].LooseStars,
                starsofThird = parts[2].LooseStars,
                ballCount = [.. parts.Select(part => part.BallCount)],
                starCount = [.. parts.Select(part => part.StarCount)],
                ballSprites = Balls,
                starSprites = Stars,
                beforeDragPromptTiming = [.. parts.Select(part => part.Prompt.Start)],
                beforeBALLDragPromptTiming = [.. parts.Select(part => part.Prompt.Start)],
                afterBALLDragContinueTimings = [.. parts.Select(part => part.StarTurn.Start)],
                beforeSTARDragPromptTiming = [.. parts.Select(part => part.StarPrompt.Start)],
                afterDragContinueTimings = [.. parts.Select(part => part.Asking.Start)],
                ballSocketClip = Sounds.Snap,
                starSocketClip = Sounds.Sparkle,
                ballParticle = Fx.Pop.Create(),
                starParticle = Fx.Sparkle.Create(),
                tutorialHandForBall = stage.CarryingHand(board.Area, round => parts[round.Index].LooseBalls[0]),
                tutorialHandForStar = stage.CarryingHand(board.Area, round => parts[round.Index].LooseStars[0]),
            }
        );

        stage.Every(round => round.Correct.After).Sound(Sounds.Robot).Wait(0.6);
        Demonstrate(stage.Rounds[0], parts[0], game, board);
        stage.Rounds[1].Question.Speech.Say(Patter.YourTurn);
        // Skips the first round, whose things are moved by the demonstration.
        foreach (var (round, part) in stage.Rounds.Zip(parts).Skip(1))
        {
            // These drags come before the answer, and are possible only while the controller
            // allows dragging.
            stage.ComesFirst(round, part.Needed.Select(item => Move.Drag(item, board.Area)), () => game.canDragItem);
            Instruct(round, part, game);
        }
    }

    private static void Demonstrate(
        StagedRound round,
        Parts part,
        GP_Game_034_OverrideController game,
        SocketBoard board
    )
    {
        var steps = round.Question.Speech.Say(Patter.WatchMe + PutIn(part.BothKinds));
        // Moves the needed things one after the other: the drag is shown, the loose thing is
        // hidden, and a signal fills a socket in its place.
        foreach (var item in part.Needed)
        {
            // Chosen by the list that holds the thing, because balls and stars go to different
            // sockets.
            Action<Vector2> drop = part.LooseBalls.Contains(item) ? game.DropBall : game.DropStar;
            steps
                .Demonstrate(Move.Drag(item, board.Area))
                .Hide(item)
                .Signal(() => drop(item.Position), "fill a socket");
        }
        // Goes straight to the question about the total, as a demonstrated round needs no drag
        // prompts or star turn.
        round.Question.Then(part.Asking);
    }

    private static void Instruct(StagedRound round, Parts part, GP_Game_034_OverrideController game)
    {
        // Takes the zero-based index, like the controller's round count, and not the round's
        // number.
        if (!GP_Game_034_OverrideController.HasTwoPhases(round.Index))
        {
            // With one phase, a single instruction names both kinds, and its end allows dragging.
            Ask(round.Question, part.Prompt, part.BothKinds, game.AllowDrag);
            AsksForTheRest(round, part.Prompt, game);
            return;
        }
        Ask(round.Question, part.Prompt, Counted(part.BallCount, Pictures.Ball), game.AllowBallDrag);
        Ask(part.StarTurn, part.StarPrompt, Counted(part.StarCount, Pictures.Star), game.AllowStarDrag);
        // The ball tutorial also locks the stars, and the star tutorial frees them, so each has to
        // be signalled in its own phase.
        round.Question.After.Signal(game.ShowBallDragTutorial);
        part.StarTurn.Before.Wait(0.6).Signal(game.ShowStarDragTutorial);

        // The instruction and its repeat say the same and end by allowing the drag; the repeat
        // also signals the controller before it speaks.
        void Ask(Section first, Section again, Line things, Action allow)
        {
            first.Speech.Say(PutIn(things));
            again.Speech.Signal(game.AllowBeforePrompt).Say(PutIn(things));
            first.End = again.End = allow;
        }
    }

    /// <summary>One round's loose things and its own sections.</summary>
    private sealed class Parts
    {
        /// <summary>
        /// Creates the loose things and sections at once, so that their starts can be read when the
        /// controller is built.
        /// </summary>
        public Parts(Stage stage, StagedRound round, SocketBoard board)
        {
            (BallCount, StarCount) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
            // Holds both kinds, so that they can be faded and hidden together.
            var floor = new SceneObject("Floor", round.Group);
            LooseBalls = board.Supply(
                round,
                floor,
                Balls[round.Index],
                BallCount,
                spare: 1,
                () => new GP_Game_034_DragDrop { isBall = true },
                isBall: true
            );
            LooseStars = board.Supply(
                round,
                floor,
                Stars[round.Index],
                StarCount,
                spare: 1,
                () => new GP_Game_034_DragDrop { isBall = false },
                isBall: false
            );
            (Prompt, StarTurn, StarPrompt) = (
                round.Section("drag prompt"),
                round.Section("stars"),
                round.Section("star prompt")
            );
            Asking = stage.AskAfterActivity(round, InAll);
            // The wait lets the fade be seen before the floor is hidden.
            Asking.Before.Fade(floor, 0).Wait(0.7).Hide(floor);
        }

        public int BallCount { get; }
        public int StarCount { get; }
        public SceneObject[] LooseBalls { get; }
        public SceneObject[] LooseStars { get; }
        public Section Prompt { get; }
        public Section StarTurn { get; }
        public Section StarPrompt { get; }
        public Section Asking { get; }

        /// <summary>
        /// Takes as many of each kind as the round counts and leaves out any spares: with 3 balls
        /// and 2 stars it gives five things, balls first.
        /// </summary>
        public IEnumerable<SceneObject> Needed => [.. LooseBalls[..BallCount], .. LooseStars[..StarCount]];

        public Line BothKinds =>
            Counted(BallCount, Pictures.Ball) + new Line("and", "y") + Counted(StarCount, Pictures.Star);
    }
}
