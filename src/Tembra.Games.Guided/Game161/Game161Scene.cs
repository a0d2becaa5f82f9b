namespace Tembra.Games.Guided.Game161;

/// <summary>By the waterfall, the child finds what belongs to each season and packs it for a trip round the year.</summary>
public sealed class Game161Scene() : GuidedScene(161, Setting.Waterfall, new Seasons(level: 1))
{
    private const float Height = 2.7f;

    public override Sprite Icon => Pictures.Backpack;

    protected override Line Story =>
        new("We are packing for a trip through the seasons!", "¡Estamos empacando algo de cada estación del año!");

    protected override void Build(Stage stage)
    {
        var backpack = stage.Standing(Pictures.Backpack, new Vector2(0, -3.6f), Height);
        var packing = new Delivery(stage);
        var game = stage.Controller(
            new GP_Game_161ChallengeController { introObj = stage.Cast.Guest.Owner, birdOption = packing.Load }
        );
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Layout = Layout.Arc(y: 1, rise: 1.2f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        packing.Feeds(backpack, game.DeactivateCorrectOption, Sounds.Snap);
        stage.Earns(
            round =>
                stage.Prop(
                    round.Right.Choice.Picture,
                    backpack.Position + new Vector2(0.32f * round.FromMiddle(1) - 0.1f, Height - 0.05f * round.Index),
                    size: 1,
                    backpack,
                    order: -1 - round.Index
                ),
            Sounds.Pop
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.Ending.Before.Signal(game.SwitchtoFirstMouthResolver);
        stage.KeepsForEnding();
        stage.Cast.Guest.Owner.Position = Floor.Guest - 2.9f * Vector2.UnitX;
    }
}
