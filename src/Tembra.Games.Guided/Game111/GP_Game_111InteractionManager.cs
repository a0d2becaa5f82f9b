namespace Tembra.Games.Guided.Game111;

/// <summary>An option that is dragged or tapped in its turn. To reach for it before then is a wrong answer.</summary>
public sealed class GP_Game_111InteractionManager : GameOption<GP_Game_111ChallengeController>
{
    protected override void PickUp()
    {
        if (Game.IsTurnOf(sequanceId))
            base.PickUp();
        else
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
