namespace Tembra.Games.Guided.Game111;

/// <summary>An option that is dragged or tapped in its turn. To use it before then is a wrong answer.</summary>
public sealed class GP_Game_111InteractionManager : GameOption<GP_Game_111ChallengeController>
{
    protected override void Drop(SceneObject? zone)
    {
        if (zone is null || Game.IsTurnOf(sequanceId))
        {
            base.Drop(zone);
            return;
        }
        effectManagerInstance.PutDown(Owner);
        Game.WrongAnswerGiven(sequanceId);
    }

    protected override void SubmitTap()
    {
        if (Game.IsTurnOf(sequanceId))
            base.SubmitTap();
        else
            Game.WrongAnswerGiven(sequanceId);
    }
}
