using Tembra.Games.Sets.Underwater;

namespace Tembra.Games.Challenge.Game2027;

/// <summary>
/// Under water, the child taps the letter that is named, and the machine rams it into Dr Plimbo's net.
/// </summary>
public sealed class Game2027Scene() : ChallengeScene(2027, Setting.UnderWater, new LetterNames(level: 2))
{
    private const double FloatTime = 0.9;
    private const double RamTime = 0.4;

    /// <summary>Where the letter that has been rammed is explained, before it drops into the net.</summary>
    private static readonly Vector2 AboveNet = new(-3.2f, -0.1f);

    /// <summary>Away from the host's head, and open towards the letter.</summary>
    private static readonly AnimationClip NetUp = new AnimationClip("NetUp", 0.5f, ClipEnd.Hold).Rotate(
        "",
        (0, 0),
        (0.5f, -8)
    );

    protected override Line Story => new("Help me fill my net with letters!", "¡Ayúdame a llenar mi red de letras!");
    protected override Character Host => Character.DrPlimbo;

    protected override void Build(Stage stage)
    {
        var net = stage.LetterNet();
        net.drPlimo.States = new AnimationSet().With(NetUp).OnTrigger("Idle", null);
        net.bubbles = stage.Each(round => Fx.Bubbles.CreateHidden(stage.Play).Owner);
        foreach (var round in stage.Rounds)
            net.bubbles[round.Index].Position = new Vector2(stage.InRow(round, step: 1.8f), -3.6f);
        var swimming = new AnimationSet().OnTrigger("OctoIdle", Motions.Drift(1.2f)).OnTrigger("JfIdle", null);
        var game = stage.Controller(
            new Audit_Game_027_ChallengeController
            {
                net = net,
                jellyFish = stage
                    .Prop(Pictures.Jellyfish, new Vector2(0.3f, -1.6f), size: 1.4f, order: -8)
                    .Add(new Animator { States = swimming }),
            }
        );
        stage.PufferFish(new Vector2(6.4f, 1.4f));
        stage.DirectQuestionsAndSkips(game);
        stage.Every(round => round.Question.Before).Signal(game.MoveLetterAndFish).Signal(game.ActivateBubbles);
        // They have popped up by then, and sway once it is the child's turn.
        stage.Every(round => round.Question.Before).Wait(0.5).Signal(game.DeactivateLetterWiggle);
        stage
            .Every(round => round.Correct.Before)
            .Signal(game.JellyFishLeave)
            .Signal(game.FadeOutMiddleGrass)
            .Signal(game.DeactivateCorrectOption)
            .Move(net.rammedLetter, net.rammedLetter.Position, FloatTime, hop: -0.8f)
            .Wait(FloatTime)
            .Signal(game.RamLetter)
            .Wait(RamTime)
            .Sound(net.hitSound)
            .Move(net.rammedLetter, AboveNet, RamTime)
            .Wait(RamTime);
        stage
            .Every(round => round.Correct.After)
            .Signal(game.SendLetterInsideNet)
            .Wait(0.7)
            .Signal(game.PlimboNetDown)
            .Signal(game.FadeInMIddleGrass)
            .Signal(game.Deactivatebubbles);
    }
}
