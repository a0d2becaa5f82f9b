/*
 * Takes all its behaviour from TowelShell and adds nothing.
 */
using Tembra.Games.Sets.ShellSorting;

namespace Tembra.Games.Guided.Game117;

public sealed class GP_Game_117_DragDrop : TowelShell;
