/*
 * Builds the dragon's stage and wires its pieces to a controller. The dragon and its cloud come
 * first, because the controller's initializer takes their pictures and effects. The controller
 * then has to exist before the intro and the ending are wired, as both signal its methods. The
 * third round's pictures get their animators only after the options are laid out.
 */
namespace Tembra.Games.Guided.Game436;

/// <summary>In the glade, the child finds the colours that a dragon needs to puff a rainbow.</summary>
public sealed class Game436Scene() : GuidedScene(436, Setting.MushroomGlade, new ColorNames(level: 2))
{
    /// <summary>
    /// The cloud, the rainbow, the extra cloud and the last round's poof are all placed from this
    /// point, so moving it moves them together. The extra cloud, for instance, comes to (0.2 - 1.7,
    /// 1.4 + 0.8) = (-1.5, 2.2).
    /// </summary>
    private static readonly Vector2 Breath = new(0.2f, 1.4f);

    public override Sprite Icon => Actor.Dragon.Portrait;

    protected override Line Story =>
        new("This dragon wants to puff a rainbow!", "¡Este dragón quiere soplar un arcoíris!");

    /// <summary>The third color turns the dragon's breath into a rainbow.</summary>
    protected override int RoundCount => GP_Game_436ChallengeController.RainbowChallenge;

    protected override void Build(Stage stage)
    {
        var dragon = stage
            .Standing(Actor.Dragon.Portrait, new Vector2(3, -1.25f), size: 3.9f, order: -3)
            .Animated(Motions.Breathe);
        var puff = stage.Prop(Pictures.Cloud, Breath, size: 2.2f).Animated(Motions.Breathe);
        var game = stage.Controller(
            new GP_Game_436ChallengeController
            {
                dragonSRs = [dragon.Picture()],
                dragonParticleSystem = [puff, Fx.SparkleTrail.Create(puff).Owner, Fx.Twinkle.Create(puff).Owner],
                dragonRainbow = stage.Prop(Pictures.Rainbow, Breath - Vector2.UnitX, size: 3.8f).Hidden().Picture(),
                opp2SpriteToFade = stage
                    .Prop(Pictures.Cloud, Breath + new Vector2(-1.7f, 0.8f), size: 1.3f, stage.Rounds[1].Group)
                    .Picture(),
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Layout = Layout.Ground(y: -3.85f),
                Children = [OptionPart.Picture],
                FreshEachRound = true,
            }
        );

        stage.Reunites(round => round.Answer, level: -3.8f, step: 2.6f, size: 2.2f);
        // Index 2 is the third round. Its animators start disabled, so the pictures do not bounce
        // until something sets Enabled.
        foreach (var option in stage.Rounds[2].Options)
            option
                .Object.Part(OptionPart.Picture)
                .Add(new Animator { States = new AnimationSet(Motions.Bounce), Enabled = false });
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Every(round => round.Correct.Before).Play(dragon, Motions.Wobble);
        stage.Rounds[^1].Correct.After.Effect(Fx.Poof, Breath, 2).Sound(Sounds.Magic).Wait(0.8);
        stage.Ending.After.Effect(Fx.Poof, dragon, 2).Sound(Sounds.Poof).Signal(game.DragonFadeOut).Wait(0.8);
    }
}
