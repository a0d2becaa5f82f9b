using Tembra.Games.Sets.Listeners;

namespace Tembra.Games.Guided.Game588;

/// <summary>
/// On the savanna, the child listens for last sounds, and each right answer brings another animal to listen too.
/// </summary>
public sealed class Game588Scene() : GuidedScene(588, Setting.Savanna, new LastSounds(level: 3))
{
    public override Sprite Icon => Pictures.Elephant;

    protected override Line Story =>
        new("The animals here have very good ears!", "¡Los animales de aquí tienen muy buen oído!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_588_ChallengeController());
        stage.FramedOptions(game, FrameProps.Easel, new() { Size = new(2.5f, 3.1f), Layout = Layout.Ground(-3.9f) });
        stage.PointsOutAfterHint((SceneObject option) => game.WiggleOptionByTimeLine(option.Parent!));
        stage.Ending.Before.Signal(game.UpdateSuccessfullCompleteChallenges);
        stage.GathersListeners();
        stage.Reunites(round => round.Answer, level: -3.9f, step: 2, size: 2.1f);
    }
}
