namespace Tembra.Games.Mechanics;

/// <summary>The signals that the framed games' timelines share.</summary>
public static class FrameStaging
{
    /// <summary>For what a question is about, leaving the ground behind the options free.</summary>
    public static readonly Bounds HighUp = new(new(-4.4f, 1.5f), new(4.4f, 4.1f));

    /// <summary>The round in which the answer is rocked as a hint.</summary>
    public static StagedRound Hinted(this Stage stage) => stage.Rounds[GuidedController.HintedChallenge - 1];

    /// <summary>Sets the hinted round's answer rocking after its question, and again after each prompt.</summary>
    public static void RocksHint(this Stage stage, Action<SceneObject> rock)
    {
        var round = stage.Hinted();
        foreach (var section in (Section[])[round.Question, round.Prompt])
            section.After.Signal(() => rock(round.Right.Object), "rock the answer");
    }

    /// <summary>The same, for a signal that knows which option to rock.</summary>
    public static void RocksHint(this Stage stage, Action rock) => stage.RocksHint(_ => rock());

    /// <summary>For a controller that rocks the hint by itself, which a prompt's wiggles would cut short.</summary>
    public static void LeavesHintRocking(this Stage stage) => stage.Hinted().Prompt.After.Clear();
}
