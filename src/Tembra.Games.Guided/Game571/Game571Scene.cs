namespace Tembra.Games.Guided.Game571;

/// <summary>In the kitchen, the child finds what keeps us healthy, and a hippo is happy about each answer.</summary>
public sealed class Game571Scene() : GuidedScene(571, Setting.Kitchen, new Health(level: 3))
{
    protected override Line Story => new("The hippo wants to stay healthy!", "¡El hipopótamo quiere estar sano!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    /// <summary>A hippo has no hair to comb.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Comb);

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_571_ChallangeController());
        stage.FramedOptions(game, FrameShapes.Card, new() { Layout = Layout.Shelf(0.8f) });
        stage.DemonstratesBySignal(game);
        stage.Reunites(round => round.Answer, level: 0.8f, step: 2.4f, size: 2.1f);
        var hippo = stage.Standing(Pictures.Hippo, new Vector2(0, -3.7f), size: 3.2f).Animated(Motions.Breathe);
        stage.Every(round => round.Correct.Before).Play(hippo, Motions.Hop).Effect(Fx.Hearts, hippo);
    }
}
