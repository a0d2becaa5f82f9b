namespace Tembra.Games.Guided.Game111;

/// <summary>An option that is dragged or tapped in its turn. To use it before then is a wrong answer.</summary>
public sealed class GP_Game_111InteractionManager : GameOption<GP_Game_111ChallengeController>
{
    /// <summary>What she hands to somebody goes to its own place if it is due, and else home.</summary>
    protected override void Drop(SceneObject? zone)
    {
        var isHanded = zone?.Get<StageCharacter>() is not null;
        if (Game.IsTurnOf(sequanceId))
            base.Drop(isHanded ? Option!.targetObjData.First(target => target.isCorrectTarget).targetObject : zone);
        else if (zone is null || isHanded || Game.IsEarly)
            base.Drop(null);
        else
        {
            effectManagerInstance.PutDown(Owner);
            Game.WrongAnswerGiven(sequanceId);
        }
    }

    protected override void SubmitTap()
    {
        if (Game.IsTurnOf(sequanceId))
            base.SubmitTap();
        else
            Game.WrongAnswerGiven(sequanceId);
    }
}
