/*
 * Sets up a two-card game in which a bat is the courier for right answers and a hidden treasure
 * appears at the end. The courier is made before the controller, which takes its load as
 * birdOption. The controller in turn comes before the calls that hand its wiggle and deactivate
 * methods to the stage and the courier.
 */
namespace Tembra.Games.Guided.Game437;

/// <summary>In the cave, the child finds solid shapes for a bat, which at last comes upon a treasure.</summary>
public sealed class Game437Scene() : GuidedScene(437, Setting.Cave, new SolidShapes(level: 2))
{
    public override Sprite Icon => Pictures.Bat;

    protected override Line Story => new("The bat is looking for treasure!", "¡El murciélago busca un tesoro!");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Stone,
                Size = new(3.6f, 3),
                Layout = Layout.Ground(y: -3.2f),
                Children = OptionStyle.Cards,
            }
        );
        stage.KeepsWhatFollows();
        var bat = new Courier(stage, Pictures.Bat, perch: new Vector2(0, 2.9f));
        // Stays hidden until the ending brings it in below.
        var treasure = stage.Standing(Chests.OfGold, new Vector2(0, -1.3f), size: 3).Hidden();
        stage.Reunites(round => round.Answer, level: -3.9f, size: 1.8f);
        stage.Ending.Before.Enters(treasure).Sound(Sounds.Magic);
        var game = stage.Controller(new GP_Game_437_ChallengeController { birdOption = bat.Load });
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
        bat.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
