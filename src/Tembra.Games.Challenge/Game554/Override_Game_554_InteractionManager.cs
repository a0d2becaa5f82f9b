using Tembra.Games.Challenge.Sets.ZoneSorting;

namespace Tembra.Games.Challenge.Game554;

/// <summary>A crate, whose home is its slot wherever it is picked up.</summary>
public sealed class Override_Game_554_InteractionManager : NarratingOption
{
    protected override void PickUp()
    {
        base.PickUp();
        (effectManagerInstance.initialObjPos, effectManagerInstance.initialObjScale) = (
            Owner.Parent!.Position,
            Owner.Parent.Scale
        );
    }
}

/// <summary>The sign of a wagon.</summary>
public sealed class Override_Game_554_ObstacleManager : NarratingObstacle;

/// <summary>Keyboard play, in which a new crate takes over the place of the one before it.</summary>
public sealed class Override_Game_554_AccessibilityManager : ZoneSortingKeyboard
{
    public void ReplaceGameObject(SceneObject toReplace, SceneObject replacement) =>
        ReplaceInList(toReplace, replacement);
}
