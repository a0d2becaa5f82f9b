namespace Tembra.Games.Challenge.Game436;

/// <summary>In the glade, the child finds colours in a dragon's puffs of smoke, and its rainbow grows with each.</summary>
public sealed class Game436Scene() : ChallengeScene(436, Setting.MushroomGlade, new ColorNames(level: 4))
{
    public override Sprite Icon => Actor.Dragon.Portrait;

    protected override Line Story =>
        new("This dragon wants to puff a rainbow!", "¡Este dragón quiere soplar un arcoíris!");

    protected override void Build(Stage stage)
    {
        stage.Effects.shouldOptionsFadeInOnStart = false;
        var game = stage.Controller(new Game_436_ChallengeController { sparkle = Fx.Sparkle.Create() });
        var dragon = stage.Standing(Actor.Dragon.Portrait, new Vector2(2.8f, -3.7f), size: 3.2f);
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Cloud,
                Size = new(3.4f, 2.4f),
                Layout = Layout.At(new(-3.6f, 0.4f), new(-1.5f, 2.9f), new(0.6f, 0.6f), new(3, 2.7f)),
                Motion = Motions.Bob,
            }
        );
        stage.RevealOptions = game.FadeInAnswerOptions;
        // It comes out of the dragon's mouth, and stays clear of its arm.
        var rainbow = stage
            .Prop(Pictures.Rainbow.Sprite.WithPivot(0.97f, 0.24f), new Vector2(1.5f, -1.95f), size: 3.6f, order: 2)
            .Hidden();
        stage.Every(round => round.Correct.Before).Show(rainbow);
        stage.Grows(rainbow, Sounds.Magic);
        stage.Every(round => round.Question.Before).Sound(Sounds.Poof).Play(dragon, Motions.Squash);
        var (calm, puffing) = (dragon.Picture().Sprite!, Actor.Dragon.In(Stance.Gasps));
        puffing = Mounting.Resized(puffing, calm.Size.Y / Actor.Dragon.Portrait.Size.Y);
        foreach (var round in stage.Rounds)
        {
            round.Prepare(() => dragon.Picture().Sprite = calm);
            round.Correct.Before.Signal(() => dragon.Picture().Sprite = puffing, "puff").Play(dragon, Motions.Squash);
        }
    }
}
