namespace Tembra.Games.Challenge.Game532;

/// <summary>Clouds hang over the hills, and each one that is blown away gives a band of the pale rainbow its color.</summary>
public sealed class Game532Scene() : ChallengeScene(532, Setting.Hills, new KindsOfWeather(level: 4))
{
    private static readonly Vector2 Foot = new(0, -3);
    private static readonly Sprite WhiteCloud = FrameShapes.Cloud(Hue.Blue).Sprite.Silhouette(Color.White);

    public override Sprite Icon => Pictures.Rainbow;

    protected override Line Story => new("The clouds are hiding a rainbow!", "¡Las nubes esconden un arcoíris!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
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
        foreach (var (place, first) in stage.Rounds[0].Options.Index())
        {
            var group = first.Object.Parent!;
            var behind = stage.Prop(WhiteCloud, group.Position + new Vector2(0.4f, 0.35f), size: 2.8f, group).Unseen();
            foreach (var round in stage.Rounds)
                round.Options[place].Data.overrideFadingSprites = [first.Object, behind];
        }
        stage.OpensOnCover = true;
        stage.Every(round => round.Correct.After).Signal(game.FadeOutAndPoof).Sound(Sounds.Wind);
        foreach (var band in stage.Each(round => OutdoorArt.Band(round.Index)))
            stage.Prop(
                band.Silhouette(Color.White.WithAlpha(0.4f)).WithPivot(band.Pivot.X, band.Pivot.Y),
                Foot,
                order: -13
            );
        foreach (var side in (float[])[-1, 1])
            stage.Standing(Greenery.Bush, Foot + new Vector2(side * 2.2f, -0.4f), size: 1.8f, order: -11);
        stage.Earns(
            round => stage.Prop(OutdoorArt.Band(stage.Rounds.Count - round.Number), Foot, order: -12),
            Sounds.Magic
        );
    }
}
