/*
 * Sets up a workshop bench with three letters on monitors, where a beam from the robot turns the
 * right letter into a picture. Build first picks one picture for each round, in round order. The
 * same list then feeds the cast, which shows the change, and the collection that builds up on the
 * bench as rounds are won.
 */
using Tembra.Games.Challenge.Sets.MagicTrails;

namespace Tembra.Games.Challenge.Game353;

/// <summary>
/// In the moon workshop, a robot's beam turns the letter of a sound into something that starts with it.
/// </summary>
public sealed class Game353Scene() : ChallengeScene(353, Setting.LunarWorkshop, new LetterSounds(level: 3))
{
    private const float BenchLevel = -2.7f;
    private const float Worktop = 0.05f;
    private static readonly Vector2 RobotPlace = new(-4.1f, -3.6f);

    public override Sprite Icon => Actor.Robot.Portrait;
    protected override Line Story =>
        new("My robot turns letters into things!", "¡Mi robot convierte las letras en sorpresas!");

    protected override void Build(Stage stage)
    {
        // The words are looked up by the first character of the right answer in lower case, so "M"
        // finds the entry for 'm', and the first word there gives the picture.
        var examples = SoundWords.First(new Dealer(Language, RoundCount, Number));
        var things = stage.Each(round =>
            (Sprite)examples[char.ToLowerInvariant($"{round.Lesson.Right[0].Value}"[0])][0]
        );
        var robot = stage.Standing(RobotArt.With(parts: 4, isHappy: true), RobotPlace, size: 2.7f);
        stage.Prop(stage.Furniture.Table(600, 80).WithPivot(0.5f, 0.93f), new Vector2(1.1f, BenchLevel), order: -8);

        // The beam starts 2.5 above the robot's feet, at (-4.1, -1.1).
        stage.Casts(
            from: RobotPlace + 2.5f * Vector2.UnitY,
            things,
            WrongAnswerRule.FailsUncounted,
            new()
            {
                OnHue = FrameProps.Monitor,
                Size = new(2.7f),
                Layout = Layout.At(new(-3.1f, Worktop), new(0, Worktop), new(3.1f, Worktop)) with { Anchor = 0 },
            }
        );
        // Each letter stands behind what it has turned into.
        stage.Reunites(round => round.Answer, Worktop, step: 1.4f, size: 1.35f, middle: 1.1f);
        // The row is centred on x = 1.1, like the table, so moving one means moving the other.
        stage.Gathers(
            round =>
                stage.Standing(
                    things[round.Index],
                    new Vector2(1.1f + stage.InRow(round, 1.4f), BenchLevel),
                    size: 1.25f
                ),
            Sounds.Beep
        );
        stage.Every(round => round.Correct.Before).Play(robot, Motions.Hop);
    }
}
