namespace Tembra.App.Framework.Challenges;

/// <summary>An option that was tapped or dropped, as judged at that moment.</summary>
/// <param name="Challenge">The challenge it answers, counted from 1.</param>
/// <param name="Index">The option's place in the challenge, counted from 0.</param>
/// <param name="Target">Where it was dropped; null for a tap and for a drop beside all its targets.</param>
public readonly record struct Answer(
    int Challenge,
    int Index,
    OptionDataContainer Option,
    bool IsCorrect,
    TargetObjData? Target = null
)
{
    /// <summary>The option on the stage, or the copy of it that was dragged.</summary>
    public SceneObject Object { get; init; } = Option.interactionObject;

    public OptionData Data => Option.interactionOptionData;
}
