/*
 * Supplies the sorting containers to ContainerKeyboard, which does the keyboard handling with the
 * two options set here.
 */
namespace Tembra.Games.Challenge.Game578;

/// <summary>The place for one season.</summary>
public sealed class Game_578_ContainerScript : ContainerScript;

public sealed record Game_578_ContainerManager(Game_578_ContainerScript[] containerScript_Game_578);

public sealed class Override_Game_578_KeyboardAccessibilityManagerGenericScript()
    : ContainerKeyboard(new() { FollowsThings = true, KeepsFocusOnDrops = true })
{
    public required Game_578_ContainerManager game578ContainerManger;

    // Array covariance lets the derived array pass as a list of its base type, without a copy.
    protected override IReadOnlyList<ContainerScript> Containers => game578ContainerManger.containerScript_Game_578;
}
