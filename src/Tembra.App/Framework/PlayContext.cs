namespace Tembra.App.Framework;

/// <summary>What a game knows of the application around it. A game that was started by itself has none of it.</summary>
public static class PlayContext
{
    /// <summary>The curriculum's entry for the game being played.</summary>
    public static Game? CurrentGame =>
        TembraGameController.Instance is var controller && controller.IsAlive() ? controller.curGameItem : null;

    /// <summary>An adult is trying games out from the explore screen.</summary>
    public static bool IsExploring => dataController is { explore_game_mode: true };

    /// <summary>How many games the child has played towards the next reward; null when no child is playing.</summary>
    public static int? RewardCounter => IsExploring ? null : dataController?.play_child_reward_counter;
}
