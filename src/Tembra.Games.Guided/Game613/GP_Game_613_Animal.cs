using Tembra.Games.Guided.Sets.TileSums;

namespace Tembra.Games.Guided.Game613;

/// <summary>The animals of one challenge, the first group before the second.</summary>
public sealed record GP_Game_613_Animal(SpriteRenderer[] spriteRenderers, int FirstGroup);

/// <summary>One challenge's prompts, by how many slots are filled.</summary>
public sealed record GP_Game_613_RepromptMsgTime(double[] subChallengeTime);

public sealed class GP_Game_613_ExtraButton : RockingButton;

public sealed class Override_GP_Game_613_InteractionManager : TileOption<Override_GP_Game_613_ChallenegeController>;

/// <summary>Every tile is in the focus graph all along, so the focus finds whichever one a step has opened.</summary>
public sealed class Override_GP_Game_613_KeyboardAccessibilityManagerGenericScript : StageKeyboard;
