using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game583;

/// <summary>Coloured frames with a brisk hint. A signal enlarges the right answer.</summary>
public sealed class Override_GP_Game_583_ChallengeController : HandLedController
{
    private const float Enlarged = 1.1f;

    public override PlayRules PlayRules { get; } =
        PlayRules.HandLedOnce with
        {
            HintTime = 0.65,
            StopsWiggles = StopsWiggles.All,
        };

    protected override int? RevealStopsAt => 3;

    public static void EnlargeCorrectOption(SceneObject optionObj) => optionObj.Scale = new Vector2(Enlarged);
}
