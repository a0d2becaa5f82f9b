using Tembra.Games.Sets.Underwater;

namespace Tembra.Games.Assessment.Game026;

/// <summary>Under water, jellyfish bring letters, and the avatar's machine knocks them into Dr Plimbo's net.</summary>
public sealed class Game026Scene() : CheckUpScene(26, Setting.UnderWater, new LetterNames(level: 3))
{
    protected override Line Story =>
        new("The jellyfish have letters for my net!", "¡Las medusas traen letras para mi red!");

    protected override Character Host => Character.DrPlimbo;

    public override Sprite Icon => Pictures.Jellyfish;

    protected override void Build(Stage stage)
    {
        stage.Direct(stage.Controller(new Refresh_EE_Game_026_ChallengeController { net = stage.LetterNet() }));
        stage.PufferFish(new Vector2(6.1f, 1.6f));
    }
}
