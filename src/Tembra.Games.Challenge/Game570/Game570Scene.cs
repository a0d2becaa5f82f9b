using Tembra.Games.Sets.DotCards;

namespace Tembra.Games.Challenge.Game570;

/// <summary>
/// On the moon, the child finds the planet with the teen number, and the points of a broken star fly back together.
/// </summary>
public sealed class Game570Scene() : ChallengeScene(570, Setting.Moon, new TenAndSomeMore(level: 3))
{
    private static readonly Vector2 Sky = new(0, 3.3f);

    /// <summary>How far the points have come apart. They still show what they were.</summary>
    private const float Burst = 0.25f;

    protected override Line Story => new("A star has fallen to pieces!", "¡Una estrella se rompió en pedazos!");

    protected override void Build(Stage stage)
    {
        var points = stage.Each(round =>
            stage.Prop(
                Lights.StarPoint(round.Index, isLit: false),
                Sky + Burst * new Vector2(float.SinPi(0.4f * round.Index), float.CosPi(0.4f * round.Index))
            )
        );
        var game = stage.Controller(new Game_570_ChallengeController { starsSegments = points });
        stage.Subjects(new() { Area = new(new(-4.4f, -2.7f), new(4.4f, -0.4f)) });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Planet,
                Layout = Layout.Arc(y: 1.4f, rise: -0.5f),
                Motion = Motions.Bob,
            }
        );
        stage.Intro.Before.Signal(game.WiggleStarSegments);
        foreach (var (round, point) in stage.Rounds.Zip(points))
            round
                .Solved.After.Move(point, Sky, seconds: 0.7)
                .Wait(0.7)
                .Signal(() => point.Picture().Sprite = Lights.StarPoint(round.Index, isLit: true), "light the point")
                .Sound(Sounds.Star)
                .Signal(game.WiggleStarSegments)
                .Wait(0.5);
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, 0.9f), step: 2.1f);
        stage.ReunitesNumbersWithDots(round => round.Lesson.Shown, level: -3.7f, isNumbered: false);
    }
}
