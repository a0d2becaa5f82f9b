using Tembra.Games.Guided.Game573;

namespace Tembra.Games.Guided.Game583;

/// <summary>Coloured frames with a brisk hint. A signal enlarges the right answer.</summary>
public sealed class Override_GP_Game_583_ChallengeController : Override_GP_Game_573_ChallengeController
{
    private const float Enlarged = 1.1f;

    protected override int? RevealStopsAt => 3;
    protected override double RockTime => 0.65;
    protected override bool AnswerStopsWiggle => true;
    protected override bool PressesInFirstChallenge => false;

    public static void EnlargeCorrectOption(SceneObject optionObj) => optionObj.Scale = new Vector2(Enlarged);
}
