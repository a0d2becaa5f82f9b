namespace Tembra.Games.Guided.Game062;

/// <summary>At the tree house, the child finds the plate with the most berries, and a bird takes them to its chicks.</summary>
public sealed class Game062Scene()
    : GuidedScene(62, Setting.TreeHouse, new MostAndFewest(level: 1, Pictures.Strawberry, isPair: true))
{
    public override Sprite Icon => Pictures.Nest;

    protected override Line Story => new("The baby birds are very hungry!", "¡Los pajaritos tienen mucha hambre!");

    protected override void Build(Stage stage)
    {
        var bird = new Courier(stage, Creatures.FlyingBird, perch: new Vector2(0, 2.8f));
        var game = stage.Controller(new GP_Game_062_ChallengeController { birdOption = bird.Load });
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Plate,
                Size = new(4, 3.4f),
                Layout = Layout.Table(),
            }
        );
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;

        stage.Every(round => round.Correct.After).Signal(game.CheckInWrongAns);
        bird.FetchesRightAnswers(game.DeactivateCorrectOptionBeforeBirdFly);
        stage.Ending.Before.Signal(game.ChangeMouthAtEndGame);
    }
}
