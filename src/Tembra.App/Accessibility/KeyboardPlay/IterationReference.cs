/*
 * Holds one node of a focus graph. Its links name objects, not nodes, so a walk must look up each
 * neighbour's own node by `currentOption` before going on.
 */
namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>One thing that can take the focus, and where each arrow leads from it.</summary>
public sealed class IterationReference
{
    public required SceneObject currentOption;
    public SceneObject? leftSideOption;
    public SceneObject? rightSideOption;
    public SceneObject? topSideOption;
    public SceneObject? bottomSideOption;

    /// <summary>
    /// Neighbours may link to the replaced object too, so all five references are checked; those to
    /// other objects stay.
    /// </summary>
    public void ReplaceGameObject(SceneObject toReplace, SceneObject replacement)
    {
        currentOption = Swap(currentOption)!;
        leftSideOption = Swap(leftSideOption);
        rightSideOption = Swap(rightSideOption);
        topSideOption = Swap(topSideOption);
        bottomSideOption = Swap(bottomSideOption);

        SceneObject? Swap(SceneObject? link) => link == toReplace ? replacement : link;
    }
}
