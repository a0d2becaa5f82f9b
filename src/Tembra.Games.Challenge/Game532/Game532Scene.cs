using Tembra.Art.Sketching;
using Tembra.Games.Sets.Skies;

namespace Tembra.Games.Challenge.Game532;

/// <summary>Clouds hang over the hills, and each one that is blown away brings a band of the rainbow.</summary>
public sealed class Game532Scene() : ChallengeScene(532, Setting.Hills, new KindsOfWeather(level: 4))
{
    private static readonly Vector2 Foot = new(0, -3);

    /// <summary>The edges of the rainbow to come, in dashes.</summary>
    private static readonly Sprite Plan = Drawn.Sprite(
        "dashed rainbow",
        s =>
        {
            foreach (var (radius, step) in ((int, int)[])[(233, 6), (123, 12)])
                for (var degrees = step / 2 - 90; degrees < 90; degrees += step)
                    using (s.At(0, 0, degrees: degrees))
                        s.Line($"M-6 {-radius}H6", Ink.White, 6);
        }
    );

    public override Sprite Icon => Pictures.Rainbow;

    protected override Line Story => new("Let's color the rainbow!", "¡Vamos a colorear el arcoíris!");

    /// <summary>A rainbow grows between the bushes, so that it would give its own answer away.</summary>
    protected override bool Suits(Round round, int challenge) => round.Right[0].Value != Pictures.Rainbow;

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Wrong = [.. round.Wrong.Where(choice => choice.Value != Pictures.Rainbow)],
        };

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_532_ChallangeController { poof = new(size: 1.8f) });
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Cloud,
                Size = new(3, 2.6f),
                Layout = Layout.Arc(1.2f, rise: 1.1f),
                Motion = Motions.Bob,
                Children = [],
            }
        );
        foreach (var round in stage.Rounds)
            stage.CloudsOver(round, Skies.Over(round.Right.Choice.Value)?.Sprite);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutAndPoof).Sound(Sounds.Wind);
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, 1.7f), step: 2);
        stage.Prop(Plan, Foot, order: -13);
        foreach (var side in (float[])[-1, 1])
            stage.Standing(Greenery.Bush, Foot + new Vector2(side * 2.45f, -0.4f), size: 1.8f, order: -11);
        var bands = stage.Earns(
            round => stage.Prop(OutdoorArt.Band(stage.Rounds.Count - round.Index), Foot, order: -12),
            Sounds.Magic
        );
        // The innermost comes together with the last.
        stage.Prop(OutdoorArt.Band(0), Foot, parent: bands[^1], order: -12);
    }
}
