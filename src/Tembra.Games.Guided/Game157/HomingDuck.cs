namespace Tembra.Games.Guided.Game157;

/// <summary>A duck that is brought to any door of the house has come home, and goes in by the open one.</summary>
public sealed class HomingDuck : GameOption<GP_Game_157_ChallengeController>
{
    protected override void Drop(SceneObject? zone)
    {
        if (!Option!.IsCorrect && Game.Early.IsOn)
            Game.SendHome(Owner, reopenInput: true);
        else
            base.Drop(zone ?? (Game.house.IsPulledOnto() ? Option!.targetObjData[0].targetObject : null));
    }
}
