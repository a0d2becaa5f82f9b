namespace Tembra.Games.Guided.Game386;

/// <summary>A tub. Its shadow is hidden while it is carried.</summary>
public sealed class GP_Game_386InteractionManager : GameOption<GP_Game_386ChallengeController>
{
    public const string Shadow = "Shadow";

    public static void CastShadow(SceneObject tub, bool isStanding) => tub.Part(Shadow).Active = isStanding;

    protected override void PickUp()
    {
        CastShadow(Owner, false);
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        Owner.Scale = effectManagerInstance.initialObjScale;
        var isNotItsTurn =
            Option is { IsCorrect: false } tub
            && tub.targetObjData.Any(place => place.isCorrectTarget && place.targetObject == zone);
        base.Drop(isNotItsTurn ? null : zone);
        // Its shadow does have the same size, so that is no mistake.
        if (isNotItsTurn)
            Game.AskForAnother();
    }
}
