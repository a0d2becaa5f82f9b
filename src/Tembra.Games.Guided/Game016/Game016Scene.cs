namespace Tembra.Games.Guided.Game016;

/// <summary>In the orchard, the child finds the shape that is asked for and drags its apple into the basket.</summary>
public sealed class Game016Scene() : GuidedScene(16, Setting.Orchard, new FlatShapes(level: 1))
{
    protected override Line Story =>
        new("There are shapes growing on the apples!", "¡A las manzanas les salieron figuras!");

    protected override void Build(Stage stage)
    {
        var basket = stage.DropZone(new Vector2(0, -2.1f), stage.Furniture.DeepBasket, size: 3.8f);
        var poof = Fx.Poof.CreateHidden().Owner;
        poof.Position = basket.Position;

        stage.Controller(new GP_Game_016_ChallengeController { poofObj = poof, poofClip = Sounds.Poof });
        stage.Options(
            new()
            {
                On = Holders.Apple,
                Layout = Layout.Branch(),
                Motion = Motions.Sway,
                DropOn = [basket],
            }
        );
        stage.HowToPlay = new Line("Drag it into the basket.", "Arrastra tu respuesta a la canasta.");

        // The controller fades the basket away with each finished round.
        stage.Every(round => round.Question.Before).Signal(() => basket.Picture().FadeTo(1, 0.3));
    }
}
