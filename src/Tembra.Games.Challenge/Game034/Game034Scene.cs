/*
 * Builds an adding game in two phases: the child drags every ball and star into a machine, then
 * answers how many there are. Supply lays out the loose pieces of each round, and their numbers
 * become the counts the controller waits for. Prompt sections are made before the controller,
 * because it jumps to their start times, and get their speech afterwards, because their cues call
 * the controller.
 */
using Tembra.Games.Sets.SocketMachine;
using static Tembra.Games.Lessons.Wording;
using static Tembra.Games.Sets.SocketMachine.SocketBoard;

namespace Tembra.Games.Challenge.Game034;

/// <summary>
/// In the workshop, the child feeds a machine with balls and stars, and tells how many went in altogether.
/// </summary>
public sealed class Game034Scene() : ChallengeScene(34, Setting.LunarWorkshop, new Adding(level: 3, Pictures.Ball))
{
    private const int MostOfAKind = 6;

    public override Sprite Icon => Groups.Line(Pictures.Ball, Pictures.Star);

    protected override Line Story =>
        new("My machine needs balls and stars to go!", "¡Mi máquina funciona con pelotas y estrellas!");

    /// <summary>
    /// The total grows with the challenge while neither kind may pass six. Challenge 1 takes five
    /// things, such as 2 + 3; challenge 3 takes seven, where 4 + 3 suits but 7 + 0 does not.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities.All(group => group.Count <= MostOfAKind)
        && round.Quantities.Sum(group => group.Count) == challenge + 4;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        var board = new SocketBoard(stage);
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Block,
                Layout = Layout.Ground(y: -3.7f),
                Size = new(2.1f),
            }
        );
        stage.Reunites(Numbered, level: -3.6f);
        // Both arrays are indexed by round. The controller's counts, the spoken order and the
        // carrying hand all read them, so the pieces have to be supplied first.
        var balls = stage.Each(round => Supply(round, board, Balls, isBall: true));
        var stars = stage.Each(round => Supply(round, board, Stars, isBall: false));
        var prompts = stage.Each(round => round.Section("drag prompt"));
        var game = stage.Controller(
            new Game_034_OverrideChallengeController
            {
                ballsInSocket = board.Sockets(forBalls: true),
                starsInSocket = board.Sockets(forBalls: false),
                ballCount = [.. balls.Select(loose => loose.Length)],
                starCount = [.. stars.Select(loose => loose.Length)],
                ballSprites = Balls,
                starSprites = Stars,
                beforeDragPromptTiming = [.. prompts.Select(prompt => prompt.Start)],
                afterDragContinueTimings = stage.Each(round => stage.AskAfterActivity(round, InAll).Start),
                ballSocketClip = Sounds.Snap,
                starSocketClip = Sounds.Sparkle,
                ballParticle = Fx.Pop.Create(),
                starParticle = Fx.Sparkle.Create(),
                tutorialHand = stage.CarryingHand(board.Area, round => balls[round.Index][0]),
            }
        );

        foreach (var (round, prompt) in stage.Rounds.Zip(prompts))
        {
            var order = PutIn(
                Counted(balls[round.Index].Length, Pictures.Ball)
                    + new Line("and", "y")
                    + Counted(stars[round.Index].Length, Pictures.Star)
            );
            // The same order is spoken in the question and in the separate prompt section, which
            // the controller replays when the child asks for the message before the dragging is
            // done.
            round.Question.Speech.Say(order);
            prompt.Speech.Signal(game.AllowBeforePrompt).Say(order);
            // Whichever of the two is played, dragging opens only at its end.
            round.Question.End = prompt.End = game.AllowDrag;
            AsksForTheRest(round, prompt, game);
            // The moves list balls before stars, and they wait until the controller lets items be
            // dragged.
            stage.ComesFirst(
                round,
                balls[round.Index].Concat(stars[round.Index]).Select(item => Move.Drag(item, board.Area)),
                () => game.canDragItem
            );
            round.Correct.Before.Sound(Sounds.Robot).Play(board.Area, Motions.Squash);
            // The last round keeps its filled sockets for the ending.
            if (round != stage.Rounds[^1])
                round.Correct.After.Signal(game.VanishSockets);
        }
    }

    /// <summary>The block that was found, with its number as large as those of all other rounds.</summary>
    private static Sprite Numbered(StagedRound round)
    {
        // Scale and centre are measured on a blue block, while the number is drawn on the right
        // option's own holder. That option must have a look with a holder.
        var (block, number) = (Holders.Block(Hue.Blue), round.Right.Choice.Picture);
        return Mounting.Compose(round.Right.Look!.Holder!, number, block.ScaleToFit(number), block.FaceCenter);
    }

    /// <summary>
    /// Quantity 0 is the balls and quantity 1 the stars. With no spares, each supplied piece has to
    /// be used, and the array's length equals the quantity.
    /// </summary>
    private static SceneObject[] Supply(StagedRound round, SocketBoard board, Sprite[] pictures, bool isBall) =>
        board.Supply(
            round,
            round.Group,
            pictures[round.Index],
            round.Lesson.Quantities[isBall ? 0 : 1].Count,
            spare: 0,
            () => new Game_034_DragDrop { isBall = isBall },
            isBall
        );
}
