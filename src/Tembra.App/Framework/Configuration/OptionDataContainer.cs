namespace Tembra.App.Framework.Configuration;

/// <summary>One answer option of a challenge: the thing on the stage, its data and where it may be dropped.</summary>
public sealed class OptionDataContainer
{
    public required SceneObject interactionObject;
    public OptionData interactionOptionData = new();
    public TargetObjData[] targetObjData = [];

    /// <summary>
    /// The option is used up for this challenge: it takes no taps, and the auto-completion passes it by.
    /// </summary>
    public bool tappedOnce;

    public bool IsCorrect => interactionOptionData.isCorrect;

    /// <summary>The renderers of <see cref="OptionData.overrideFadingSprites"/>.</summary>
    public IEnumerable<SpriteRenderer> FadingSprites() =>
        interactionOptionData
            .overrideFadingSprites.Where(part => part.IsAlive())
            .Select(part => part.Get<SpriteRenderer>())
            .OfType<SpriteRenderer>();

    /// <summary>Only a right option on one of its right targets is a right drop.</summary>
    public bool GetObjDropResult(int targetIndex) => IsCorrect && targetObjData[targetIndex].isCorrectTarget;

    /// <summary>The index of the last target whose drop zone is the given object, or -1.</summary>
    public int IndexOfTarget(SceneObject? zone) =>
        zone is null ? -1 : Array.FindLastIndex(targetObjData, target => target.targetObject == zone);
}
