namespace Tembra.App.Framework;

/// <summary>What a game knows of the play session around it. A game started by itself has none.</summary>
public static class PlayContext
{
    public static DataController? Store =>
        DataController.dataController.IsAlive() ? DataController.dataController : null;

    /// <summary>The curriculum's entry for the game being played.</summary>
    public static Game? CurrentGame =>
        TembraGameController.Instance.IsAlive() ? TembraGameController.Instance.curGameItem : null;

    /// <summary>How many games the child has played towards the next reward; null when no child is playing.</summary>
    public static int? RewardCounter =>
        Store is { explore_game_mode: false } store ? store.play_child_reward_counter : null;

    public static bool HasAvatar => World.Find<Avatars.LoadSpriteLibrary>() is not null;

    public static void HideOverlay() { }
}
