namespace Tembra.Games.Challenge.Game1016;

/// <summary>
/// An option that lights the target while it is over either part of it, even where a neighbour lies between.
/// </summary>
public sealed class Game_016_Audit_InteractionManager : GameOption<Game_016_Audit_ChallengeController>
{
    public const int CatChallenge = 2;

    // The targets of the game's very first option, in every challenge.
    private SceneObject targetObject => Targets[0].targetObject!;
    private SceneObject targetObject2 => Targets[1].targetObject!;
    private TargetObjData[] Targets => Game.challengeInfoHolder[0].optionInfoHolder[0].targetObjData;

    protected override void PickUp()
    {
        if (Game.ChallengeId == CatChallenge && sequanceId == 0)
            audioManagerInstance.PlayAudioClip(Game.catMeowClip);
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        base.Drop(zone);
        targetObject.Highlight().Active = false;
    }

    public override void Drag()
    {
        base.Drag();
        LightTarget();
    }

    protected override void OnUpdate() => LightTarget();

    private void LightTarget()
    {
        if (IsBeingDragged)
            targetObject.Highlight().Active = Touches(targetObject) || Touches(targetObject2);
    }

    protected override void OnOverlapBegin(Collider other) => GameLog.Write($"Colliding Objects{other.Owner.Name}");
}
