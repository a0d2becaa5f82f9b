/*
 * Offers buttons with faces, and shows the right face in one of two places. A round whose lesson
 * tells a story gets a speech bubble with a hidden face on it; a round without one gets a hidden
 * face on the robot. Either face is handed to FillsGap, whose callback makes it active. The robot
 * has to stand before the faces and the frown that are placed from its position, and the
 * controller must exist before the pointing that uses its WiggleOptions.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game482;

/// <summary>
/// In the space station, the child presses the button with a feeling's face, so that a robot can learn it.
/// </summary>
public sealed class Game482Scene() : GuidedScene(482, Setting.SpaceStation, new Feelings(level: 1))
{
    private static readonly Vector2 Bubble = new(2.7f, 2.4f);
    /// <summary>
    /// The row of buttons, the board and the exhibits all take their height from this point, so
    /// they stay lined up when it moves.
    /// </summary>
    private static readonly Vector2 Panel = new(0, -1.9f);

    private static readonly Vector2 FromFeetToMouth = new(0.09f, 2.2f);
    private static readonly Vector2 FromFeetToFace = new(0.05f, 2.6f);

    /// <summary>Covers the smile on the robot's screen.</summary>
    private static readonly Sprite Frown = Drawn.Sprite(
        "robot's frown",
        s =>
        {
            s.Flat(Forms.Box(-21, -11, 42, 22, 8), 0xF2F7FF);
            s.Line("M-15 6Q0-9 15 6", 0x35213A, 4);
        }
    );

    public override Sprite Icon => Actor.Robot.Portrait;

    protected override Line Story =>
        new("The robot wants to learn about feelings.", "El robot quiere aprender sobre las emociones.");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                OnHue = Button,
                Size = new(2.9f),
                Layout = Layout.Row(Panel.Y, width: 9.6f),
                Children = [OptionPart.Holder],
            }
        );
        foreach (var round in stage.Rounds)
            if (round.Lesson.Told is { } story)
            {
                stage.Prop(Holders.SpeechBubble.With(story), Bubble, size: 2.8f, round.Group);
                // Comes to (2.7 + 1.45, 2.4 - 0.45) = (4.15, 1.95), with order 1 to lie over the
                // bubble.
                var felt = stage
                    .Prop(
                        round.Right.Choice.Picture,
                        Bubble + new Vector2(1.45f, -0.45f),
                        size: 0.9f,
                        round.Group,
                        order: 1
                    )
                    .Hidden();
                round.FillsGap(() => felt.Active = true, at: felt);
            }
        // The controller needs an index, not an option: if the second round's right option stands
        // third, the id is 2.
        var hinted = stage.Rounds[1];
        var game = stage.Controller(
            new Override_GP_Game_482_ChallengeController
            {
                continuouslyWigglingOptionId = hinted.Options.IndexOf(hinted.Right),
            }
        );

        Fixtures.SharedRewards();
        stage.PointsAtOptionsWith(game.WiggleOptions);

        stage.KeepsWhatFollows();
        stage.Board(820, 270, Panel, order: -8);
        // One exhibit per feeling: right answers of happy, sad, happy give two, taken from the
        // first two rounds.
        stage.Exhibits(
            stage.Rounds.DistinctBy(round => round.Right.Choice.Value).Select(round => round.Answer),
            Panel,
            step: 2
        );
        var robot = stage
            .Standing(Actor.Robot.Portrait, new Vector2(0, 0.05f), size: 4, order: -9)
            .Animated(Motions.Breathe);
        foreach (var round in stage.Rounds.Where(round => round.Lesson.Told is null))
        {
            var learned = stage
                .Prop(
                    round.Right.Choice.Picture,
                    robot.Position + FromFeetToFace,
                    size: 1.2f,
                    stage.DuringOnly(round, robot),
                    order: -7
                )
                .Hidden();
            round.FillsGap(() => learned.Active = true, at: learned);
        }
        // Only story rounds whose right answer is the sad face get the frown. Order -8 puts it
        // over the robot, which is at -9.
        foreach (var round in stage.Rounds)
            if (round.Lesson.Told is not null && round.Right.Choice.Value.Equals(Pictures.SadFace))
                stage.Prop(Frown, robot.Position + FromFeetToMouth, parent: stage.DuringOnly(round, robot), order: -8);
        stage.Every(round => round.Correct.After).Sound(Sounds.Robot).Play(robot, Motions.Wobble).Wait(0.7);
    }

    private static Holder Button(Hue hue)
    {
        var button = Controls.Button($"{hue} button for a face", hue.Color, _ => { });
        // The second argument keeps 69% of the button's width and height round its centre: a
        // button 200 wide gives 138.
        return new(button, Composed.Around(0, 0, 0.69f * button.PixelSize.X, 0.69f * button.PixelSize.Y));
    }
}
