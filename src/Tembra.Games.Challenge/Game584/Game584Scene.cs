/*
 * Arranges five letter kites in an arc and brings the found ones back together at the end. The
 * controller handles the taps, while the scene adds a whale that splashes at right answers.
 * Options and ending share the positions in Sky.
 */
using Tembra.Games.Sets.Kites;

namespace Tembra.Games.Challenge.Game584;

/// <summary>On the coast, the child finds letters on five kites, and the whale comes closer and spouts.</summary>
public sealed class Game584Scene() : ChallengeScene(584, Setting.Coast, new LetterNames(level: 4))
{
    /// <summary>
    /// From left to right, highest in the middle. The ending indexes it by round, so there must be
    /// at least as many places as rounds.
    /// </summary>
    private static readonly Vector2[] Sky =
    [
        new(-5.2f, 1.4f),
        new(-2.6f, 2.4f),
        new(0, 3.15f),
        new(2.6f, 2.4f),
        new(5.2f, 1.4f),
    ];

    public override Sprite Icon => Pictures.Kite;
    protected override Line Story =>
        new("The whale loves to watch our letter kites!", "¡A la ballena le encantan nuestros papalotes de letras!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Override_Game_584_ChallangeController());
        stage.Options(
            new()
            {
                Count = 5,
                OnHue = FrameProps.Kite,
                Size = new(3.2f),
                Layout = Layout.At(Sky),
                Motion = Motions.Bob,
            }
        );
        var whale = stage.DelightsAWhale();
        stage.Every(round => round.Correct.Before).Effect(Fx.Splash, whale);
        // All the letters that were found fly together.
        foreach (var round in stage.Rounds)
        {
            // Built hidden; the ending lets it enter at its round's place.
            var kite = stage.Prop(round.Answer, Sky[round.Index]).Hidden();
            stage.Ending.Before.Enters(kite);
        }
    }
}
