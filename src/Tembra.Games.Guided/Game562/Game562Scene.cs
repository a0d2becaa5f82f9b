/*
 * Builds a quick-look counting game whose answers are pails and whose reward is a growing
 * sandcastle. The pail frames come before the controller, which takes its green frame and its
 * sprites by round from them. After the rounds, the castle moves to the middle and swells, and the
 * right pictures return in blue pails.
 */
using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game562;

/// <summary>
/// On the beach, the child tells a number at a glance, and each right pail makes the sandcastle bigger.
/// </summary>
public sealed class Game562Scene() : GuidedScene(562, Setting.Beach.Without("sandcastle"), new QuickLook(level: 3))
{
    private const float Huge = 2.2f;
    private const double HugeTime = 0.7;

    public override Sprite Icon => Pictures.Sandcastle;

    protected override Line Story => new("Let's build a huge sandcastle!", "¡Hagamos un castillo de arena enorme!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { Area = new(new(-1.8f, 0.5f), new(4.8f, 3.7f)) });
        var frames = stage.FramesDemonstrating(
            0,
            FrameProps.Pail,
            new() { Layout = Layout.Row(y: -3.6f, width: 7.4f, x: 1.5f) with { Anchor = 0 } }
        );
        // Both sprite fields are filled from frames, so FramesDemonstrating has to run before
        // this.
        var game = stage.Controller(
            new Override_GP_Game_562_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        var hinted = stage.Hinted();
        // The lambda finds the right object when the signal fires, so the hint follows whatever
        // hinted.Right holds by then.
        hinted.Question.Before.Signal(() => game.InfiniteWiggleObject(hinted.Right.Object), "ready the hint");
        stage.Direct(game);
        var castle = stage.Standing(Pictures.Sandcastle, new Vector2(-3.9f, -3.3f), size: 2.5f);
        stage.Grows(castle, Sounds.Rustle);
        // Beside the pails there was no room for this.
        stage.Ending.Before.Move(castle, new Vector2(0, -1.5f), HugeTime).Scale(castle, Huge, HugeTime).Wait(HugeTime);
        var pails = Mounting.All(stage.Each(round => round.Right.Choice.Picture), _ => FrameProps.Pail(Hue.Blue));
        // Whole is passed on so that pail and picture appear as one piece.
        stage.Reunites(pails.Select(pail => pail.Whole), level: -3.8f, step: 2, size: 1.9f);
    }
}
