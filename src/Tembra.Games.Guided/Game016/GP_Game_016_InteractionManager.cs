namespace Tembra.Games.Guided.Game016;

/// <summary>An apple, of which the game remembers whether it has been brought as far as the basket.</summary>
public sealed class GP_Game_016_InteractionManager : GameOption<GP_Game_016_ChallengeController>
{
    protected override void Drop(SceneObject? zone)
    {
        Game.HasLetGoEarly = zone is null;
        base.Drop(zone);
    }
}
