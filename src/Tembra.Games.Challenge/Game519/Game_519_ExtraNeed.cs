namespace Tembra.Games.Challenge.Game519;

/// <summary>Something that the child works on before a question, and what takes its place afterwards.</summary>
public sealed record OppIntroInteractionData(
    SceneObject introInteractionObject,
    SceneObject? introObjAfterInteraction = null
);

/// <summary>Those of one challenge.</summary>
public sealed record IntroInteractionObjForOpp(OppIntroInteractionData[] introInteractionData);

/// <summary>The things of the game.</summary>
public sealed class Game_519_ExtraNeed
{
    /// <summary>By challenge.</summary>
    public required IntroInteractionObjForOpp[] introInteractableObj;

    /// <summary>By challenge: how many interactions come before its question.</summary>
    public required int[] totalAns;

    public required SceneObject heavyWaterTorrent;
    public required SceneObject slowWaterTorrent;
    public required SceneObject rat;
    public required ParticleEmitter rootSparkle;

    /// <summary>The two answers.</summary>
    public required IReadOnlyList<SceneObject> optionObj;
    public required IReadOnlyList<SpriteRenderer> squirrelBody;
}
