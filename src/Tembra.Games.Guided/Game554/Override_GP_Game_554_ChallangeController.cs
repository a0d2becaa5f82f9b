using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game554;

/// <summary>The demonstration answers the first option.</summary>
public sealed class Override_GP_Game_554_ChallangeController : DemoSignalController;
