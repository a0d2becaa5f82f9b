using Tembra.Games.Sets.Monster;

namespace Tembra.Games.Challenge.Game450;

/// <summary>The number-stone game whose monster is dismayed at once by a mistake.</summary>
public sealed class Game_450_Override : QuickStoneController
{
    protected override string EatTrigger => "correct_rock";

    protected override void OnWrong(Answer answer)
    {
        base.OnWrong(answer);
        incorrectMonsterExclamationGO.Active |= wrongAnsGivenCount < MistakesThatHideTheMark;
    }
}
