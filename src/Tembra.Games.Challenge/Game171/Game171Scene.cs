/*
 * Builds a game in which two shells are right in each round, one with the number and one with as
 * many dots. Build hands the controller its hidden effects, lays out four shells, and then hangs
 * steps on the rounds: poof and fade after a correct answer, effects off once the round is solved.
 * Decoration adds a pair of small shells to the castle per round, and Found picks the pictures for
 * the two closing rows.
 */
namespace Tembra.Games.Challenge.Game171;

/// <summary>On the beach, the child taps both shells that show the spoken number, and a sandcastle grows.</summary>
public sealed class Game171Scene()
    : ChallengeScene(171, Setting.Beach.Without("sandcastle"), new TwoWaysToShow(level: 2))
{
    /// <summary>
    /// Sets both the number of right shells and the number of effects of each kind. The controller
    /// uses one sparkle and one poof per right tap, so with fewer effects its index would run out
    /// of range.
    /// </summary>
    private const int Pair = 2;
    private const float AroundShell = 2;

    private static readonly Vector2 CastleFeet = new(0, -1.55f);

    public override Sprite Icon => Pictures.Sandcastle;
    protected override Line Story =>
        new("We need shells for our sandcastle!", "¡Necesitamos conchas de mar para nuestro castillo de arena!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_171_ChallengeController
            {
                particleSystemObj = Waiting(Fx.Twinkle, AroundShell),
                poofEffectObj = Waiting(Fx.Poof, 1),
                sparkleAudioClip = Sounds.Sparkle,
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Shell,
                Size = new(2.5f),
                Layout = Layout.Ground(y: -3.85f),
                Mark = Marks.Star,
            }
        );
        stage.HowToPlay = new Line("Tap both shells.", "Toca los dos.");
        stage.Grows(stage.Standing(Pictures.Sandcastle, CastleFeet, size: 4.6f, order: -3), Sounds.Magic);
        stage
            .Every(round => round.Correct.After)
            .Signal(game.EnablePoofAnimation)
            .Sound(Sounds.Poof)
            .Signal(() => game.FadeAllOptions(0.3), "take the shells");
        stage.Earns(round => Decoration(stage, round), Sounds.Drop);
        for (var way = 0; way < Pair; way++)
            stage.Reunites(round => Found(round, way), level: -3.1f - 1.2f * way, step: 1.7f, size: 1.15f);
        // The controller switches effects on as shells are found and leaves them on, so they are
        // put out here.
        foreach (var round in stage.Rounds)
            round.Solved.After.Signal(game.DisableAllParticleSystemObj);
    }

    /// <summary>The shell with the number, or the one with as many dots.</summary>
    private static Sprite Found(StagedRound round, int way) =>
        round.Options.First(option => option.Choice == round.Lesson.Right[way]).Look!.Whole;

    /// <summary>Both shells, one on each side of the castle's foot.</summary>
    private static SceneObject Decoration(Stage stage, StagedRound round)
    {
        var pair = new SceneObject("Shells", stage.Play) { Position = CastleFeet };
        // Pairs spread outwards by round: index 0 puts the shells 0.25 to either side of the
        // castle's foot, index 1 puts them 0.67 away.
        foreach (var side in (int[])[-1, 1])
            stage.Prop(
                Holders.Shell,
                CastleFeet + new Vector2(side * (0.25f + 0.42f * round.Index), -0.05f),
                size: 0.5f,
                pair,
                order: -2
            );
        return pair;
    }

    private static SceneObject[] Waiting(Effect effect, float spread) =>
        [
            .. Enumerable
                .Range(0, Pair)
                .Select(_ =>
                {
                    var emitter = effect.CreateHidden();
                    // A spread of 1 leaves the emitter's area as it is, and 2 doubles it.
                    emitter.Area *= spread;
                    return emitter.Owner;
                }),
        ];
}
