using Tembra.Games.Guided.Sets.HandLed;
using Tembra.Games.Sets.Harvests;

namespace Tembra.Games.Guided.Game604;

/// <summary>
/// In the field, the child compares pumpkins, and the tractor takes each prize one a little further to the fair.
/// </summary>
public sealed class Game604Scene() : GuidedScene(604, Setting.Field, new BigAndSmall(level: 4, Pictures.Pumpkin))
{
    public override Sprite Icon => Pictures.Pumpkin;

    protected override Line Story =>
        new("Let's pick pumpkins for the fair!", "¡Vamos a elegir calabazas para la feria!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_604_ChallengeController());
        stage.Options(
            new()
            {
                IsBare = true,
                // Even the smallest is smaller than those on the trailer.
                Size = new(1.85f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);
        stage.RevealsLastApart(game.FadeInBigOptions);

        stage.TakesPumpkinsToFair();
    }
}
