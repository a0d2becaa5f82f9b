namespace Tembra.Games.Challenge.Game599;

/// <summary>A flower to count.</summary>
public sealed class Game_599_FlowerInteraction : CountingAid
{
    protected override SceneObject Figure => Owner;
}

/// <summary>Enter on a flower starts or stops its wiggle. Flowers are out of reach while the answers are.</summary>
public sealed class Override_Game_599_KeyboardAccessibilityManagerGenericScript()
    : StageKeyboard(new() { SkipsExtrasWhileBlocked = true });
