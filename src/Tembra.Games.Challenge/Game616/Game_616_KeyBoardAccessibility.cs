namespace Tembra.Games.Challenge.Game616;

/// <summary>Enter taps a starred line, which the arrows pass over while another one is being read.</summary>
public sealed class Game_616_KeyBoardAccessibility(Game_616_ChallengeController game_616_ChallengeController)
    : StageKeyboard(new() { CarriesExtras = false })
{
    protected override bool SkipsExtraOption(SceneObject obj) =>
        base.SkipsExtraOption(obj)
        || (obj.Tag == FocusTags.ExtraOptionsDD && !game_616_ChallengeController.canClikckObj);
}
